namespace MapRoom.Economy;

/// <summary>An effect that is one bonus, registered for the whole battle. T names the types of its family of bonuses.</summary>
public abstract class BonusAbility<T> : BaseObject, IBonus where T : struct, Enum
{
    protected BonusAbility(
        IPassiveAbilityParameters ability, IBonusesRegistator<T> registator, BonusMathType mathType, params ReadOnlySpan<T> types)
    {
        this.mathType = mathType;
        amount = ability.parameters.Get<float>("amount");
        foreach (var type in types)
            registator.RegisterBonus(type, this);
    }

    public virtual string bonusSource => "passive_ability";

    public BonusMathType mathType { get; }

    /// <summary>Percent, turns, points or whatever else the bonus counts.</summary>
    protected float amount { get; }

    public virtual float GetBonus<P>(P? parameters) where P : class => amount;
}
