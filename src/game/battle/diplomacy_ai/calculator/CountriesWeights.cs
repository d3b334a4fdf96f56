using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>What countries and their sides weigh in a negotiation.</summary>
internal sealed class CountriesWeights(IPlayersRatingCounter ratings, ICountriesRelationsProvider relations)
{
    public float GetRatingFor(int countryId) => ratings.GetRatingFor(countryId);

    public float GetAllianceRatingSumFor(int countryId) => GetRatingOf(relations.GetAllianceWith(countryId));

    public float GetEnemiesRatingSumFor(int countryId) => relations.GetAllianceWith(countryId).allianceEnemies.Sum(GetRatingOf);

    /// <summary>At least 1, since it is divided by.</summary>
    public float GetResourcesIncome(int countryId) => Math.Max(ratings.GetResourcesIncomeFor(countryId), 1);

    public float GetTroopsPower(int countryId) => ratings.GetMillitaryPowerFor(countryId);

    private float GetRatingOf(IAlliance alliance) => alliance.allianceParticipants.Sum(GetRatingFor);
}
