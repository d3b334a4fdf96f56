namespace MapRoom.Economy;

/// <summary>Changes one number of the diplomatic actions: of all that its kind can affect, or of a chosen few.</summary>
public abstract class DiplomacyActionsTechnology : ScienceTechnology, IBonus
{
    private readonly IDiplomacyBonusesRegistrator _registrator;
    private readonly IInterpreter _interpreter;
    private readonly TechnologyValues _values;
    private readonly DiplomacyAction[] _actions;
    private readonly bool _coversAll;

    protected DiplomacyActionsTechnology(
        ITechnologyParameters parameters, IDiplomacyBonusesRepository bonusesRepository, IInterpreter interpreter,
        DiplomacyAction[] allPossibleActions)
    {
        var own = Json.Parse<DiplomacyActionsTechnologyParameters>(parameters.parameters, "a technology");
        var chosen = own.actions is { Length: > 0 } ? own.actions : allPossibleActions;
        amount = own.amount;
        _coversAll = allPossibleActions.All(chosen.Contains);
        _actions = _coversAll ? allPossibleActions : [.. chosen.Intersect(allPossibleActions)];
        _registrator = bonusesRepository.GetRegistatorForCountry(parameters.countryId)!;
        _interpreter = interpreter;
        _values = new TechnologyValues(interpreter, isPercent: true);
    }

    public string bonusSource => _coversAll ? "science_all" : "science_some";

    public abstract BonusMathType mathType { get; }

    /// <summary>In percent.</summary>
    protected float amount { get; }

    protected abstract DiplomacyBonusType bonusType { get; }

    protected abstract float bonusValue { get; }

    protected abstract string descriptionKeySubstring { get; }

    public float GetBonus<P>(P? parameters) where P : class =>
        parameters is IDiplomacyActionBonusParameters asked && _actions.Contains(asked.actionType) ? bonusValue : 0;

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo() =>
        _coversAll ? [DescribeAllActions()] : Array.ConvertAll(_actions, Describe);

    protected override void OnTechnologyUnlocked() => _registrator.RegisterBonus(bonusType, this);

    private ParameterDetailedInfo DescribeAllActions() => new(
        _interpreter.Translate($"science/ID_{descriptionKeySubstring}_DIPLOMACY_ACTION_ALL"),
        _values.Describe(amount, CurrentPercent(_actions[0]), isResearched));

    private ParameterDetailedInfo Describe(DiplomacyAction action)
    {
        var actionName = _interpreter.Translate($"science/ID_{action.ToString().ToUpperInvariant()}_ACTION_IN_PARAMETERS");
        var name = _interpreter.Translate($"science/ID_{descriptionKeySubstring}_DIPLOMACY_ACTION").ReplaceFirst("{0}", actionName);
        var current = CurrentPercent(action);
        return new ParameterDetailedInfo(name, isResearched ? _values.Plain(current) : _values.Describe(amount, current, isResearched));
    }

    /// <summary>Both kinds hold a sum of fractions: the chance is an exact amount, but of a number between 0 and 1.</summary>
    private float CurrentPercent(DiplomacyAction action) =>
        TechnologyValues.InRowUnit(_registrator.GetDiplomacyActionBonus(bonusType, bonusSource, action), BonusMathType.BasePercent);
}
