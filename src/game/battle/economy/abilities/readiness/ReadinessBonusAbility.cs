namespace MapRoom.Economy;

/// <summary>Makes some kinds of changes of readiness greater or smaller. These bonuses are asked about every country.</summary>
public abstract class ReadinessBonusAbility(IPassiveAbilityParameters ability, IReadinessBonusesRepository bonuses)
    : BonusAbility<ReadinessChangeAction>(ability, bonuses, BonusMathType.BasePercent,
        ability.parameters.GetList<ReadinessChangeAction>("readiness_action"))
{
    protected int countryId { get; } = ability.countryId;

    /// <summary>As a fraction of the change.</summary>
    protected float percent => amount / 100;

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReadinessActionBonusParameters change ? GetBonusFor(change) : 0;

    protected abstract float GetBonusFor(IReadinessActionBonusParameters change);
}
