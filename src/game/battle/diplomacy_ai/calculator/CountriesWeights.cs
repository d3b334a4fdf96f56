using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>What countries and their sides weigh in a negotiation.</summary>
internal sealed class CountriesWeights(
    IPlayersRatingCounter ratings, ICountriesRelationsProvider relations, IBattle battle, IProvincesRepository provinces)
{
    public float GetRatingFor(int countryId) => ratings.GetRatingFor(countryId);

    public float GetAllianceRatingSumFor(int countryId) => GetRatingOf(relations.GetAllianceWith(countryId));

    public float GetEnemiesRatingSumFor(int countryId) => relations.GetAllianceWith(countryId).allianceEnemies.Sum(GetRatingOf);

    /// <summary>At least 1, since it is divided by.</summary>
    public float GetResourcesIncome(int countryId) => Math.Max(ratings.GetResourcesIncomeFor(countryId), 1);

    public float GetTroopsPower(int countryId) => ratings.GetMillitaryPowerFor(countryId);

    /// <summary>The share of the land it began with that others hold now; conquests don't make up for it.</summary>
    public float GetLostShareOfLand(int countryId)
    {
        var (all, lost) = (0, 0);
        foreach (var province in provinces.All())
        {
            if (province.isOcean || province.initialOwnerCountryId != countryId)
                continue;
            all++;
            lost += battle.GetProvinceOwnerId(province.id) == countryId ? 0 : 1;
        }
        return all == 0 ? 0 : (float)lost / all;
    }

    private float GetRatingOf(IAlliance alliance) => alliance.allianceParticipants.Sum(GetRatingFor);
}
