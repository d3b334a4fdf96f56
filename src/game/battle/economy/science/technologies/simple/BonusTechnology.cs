namespace MapRoom.Economy;

/// <summary>A technology that is one plain bonus. T names the types of its family of bonuses.</summary>
/// <param name="isDecrease">The technology takes its value off.</param>
public abstract class BonusTechnology<T>(
    ITechnologyParameters parameters, IBonusesRegistator<T> bonusesRegistator, IInterpreter interpreter,
    T bonusType, BonusMathType mathType, string parameterDecriptionKey, bool isDecrease = false)
    : ScienceTechnology, IBonus where T : struct, Enum
{
    public string bonusSource => "science";

    public BonusMathType mathType { get; } = mathType;

    /// <summary>As the player reads it: 10 for 10 %.</summary>
    protected float finalValue { get; } = Json.Parse<SimpleTechnologyParameters>(parameters.parameters, "a technology").amount;

    /// <summary>What the researched technologies of this kind give together, as the bonus engine holds it.</summary>
    protected virtual float currentValue => bonusesRegistator.GetBonusValue(bonusType, bonusSource);

    private bool isPercent => mathType != BonusMathType.Exact;

    public virtual float GetBonus<P>(P? parameters) where P : class => (isDecrease ? -finalValue : finalValue) / (isPercent ? 100 : 1);

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo()
    {
        var current = TechnologyValues.InRowUnit(currentValue, mathType);
        var values = new TechnologyValues(interpreter, isPercent, isCompound: mathType == BonusMathType.ModPercent);
        return [new ParameterDetailedInfo(interpreter.Translate(parameterDecriptionKey),
            values.Describe(finalValue, current, isResearched))];
    }

    protected override void OnTechnologyUnlocked() => bonusesRegistator.RegisterBonus(bonusType, this);
}
