namespace MapRoom.Economy;

/// <summary>Changes what events do to the owner's readiness.</summary>
public sealed class ToReadinessBonusAbility(IPassiveAbilityParameters ability, IReadinessBonusesRepository bonuses)
    : ReadinessBonusAbility(ability, bonuses)
{
    public override string bonusSource => "passive_ability_to";

    protected override float GetBonusFor(IReadinessActionBonusParameters change) => change.toCountryId == countryId ? percent : 0;
}
