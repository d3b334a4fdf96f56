namespace MapRoom.Economy;

/// <summary>Changes what the owner's deeds do to the readiness of others.</summary>
public sealed class FromReadinessBonusAbility(IPassiveAbilityParameters ability, IReadinessBonusesRepository bonuses)
    : ReadinessBonusAbility(ability, bonuses)
{
    public override string bonusSource => "passive_ability_from";

    protected override float GetBonusFor(IReadinessActionBonusParameters change) => change.fromCountryId == countryId ? percent : 0;
}
