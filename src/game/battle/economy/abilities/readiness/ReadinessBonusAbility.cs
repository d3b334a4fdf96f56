using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>Makes some kinds of changes of readiness greater or smaller. These bonuses are asked about every country.</summary>
public abstract class ReadinessBonusAbility(IPassiveAbilityParameters ability, IReadinessBonusesRepository bonuses)
    : BonusAbility<ReadinessChangeAction>(bonuses, BonusMathType.BasePercent,
        ability.parameters.GetList<ReadinessChangeAction>("readiness_action"))
{
    private readonly int _countryId = ability.countryId;
    private readonly float _percent = ability.parameters.Get<float>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReadinessActionBonusParameters change && GetConcernedCountry(change) == _countryId ? _percent / 100 : 0;

    /// <summary>The side of the change that the owner must be on.</summary>
    protected abstract int GetConcernedCountry(IReadinessActionBonusParameters change);
}
