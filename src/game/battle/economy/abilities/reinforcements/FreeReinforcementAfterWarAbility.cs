using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>The purchases come with the first war that the owner enters during the battle.</summary>
public sealed class FreeReinforcementAfterWarAbility : FreeReinforcementBonusAbility
{
    private readonly ICountriesRelationsProvider _relations;

    public FreeReinforcementAfterWarAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses,
        IFreeReinforcementBonusAbilityProgress progress, ReinforcementsPurchases purchases, ICountriesRelationsProvider relations)
        : base(ability, bonuses, progress, purchases)
    {
        _relations = relations;
        relations.OnWarStarted += WarStarted;
        relations.OnCountryJoinedAlliance += CountryJoinedAlliance;
    }

    private void WarStarted(int aggressorCountryId, int victimCountryId)
    {
        if (countryId == aggressorCountryId || countryId == victimCountryId)
            GrantPurchases();
    }

    private void CountryJoinedAlliance(int oldMemberId, int newMemberId)
    {
        if ((countryId == oldMemberId || countryId == newMemberId) && _relations.GetAllianceWith(newMemberId).hasEnemies)
            GrantPurchases();
    }
}
