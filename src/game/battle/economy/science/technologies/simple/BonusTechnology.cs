namespace MapRoom.Economy;

/// <summary>A technology that is one plain bonus. T names the types of its family of bonuses.</summary>
public abstract class BonusTechnology<T>(
    ITechnologyParameters parameters, IBonusesRegistator<T> bonusesRegistator, IInterpreter interpreter)
    : ScienceTechnology, IBonus where T : struct, Enum
{
    public string bonusSource => "science";

    public abstract BonusMathType mathType { get; }

    /// <summary>As the player reads it: 10 for 10 %.</summary>
    protected float finalValue { get; } = TechnologyJson.Read<SimpleTechnologyParameters>(parameters.parameters).amount;

    protected abstract T bonusType { get; }

    protected abstract string parameterDecriptionKey { get; }

    /// <summary>The technology takes its value off.</summary>
    protected virtual bool isDecrease => false;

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
