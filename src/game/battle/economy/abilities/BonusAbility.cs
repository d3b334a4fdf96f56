namespace MapRoom.Economy;

/// <summary>An effect that is one bonus, registered for the whole battle. T names the types of its family of bonuses.</summary>
public abstract class BonusAbility<T> : BaseObject, IBonus where T : struct, Enum
{
    protected BonusAbility(IBonusesRegistator<T> registator, BonusMathType mathType, params ReadOnlySpan<T> types)
    {
        this.mathType = mathType;
        foreach (var type in types)
            registator.RegisterBonus(type, this);
    }

    public virtual string bonusSource => "passive_ability";

    public BonusMathType mathType { get; }

    public abstract float GetBonus<P>(P? parameters) where P : class;
}
