using MapRoom.Diplomacy;

namespace MapRoom.Missions;

/// <summary>
/// The provinces that the user must take or hold to win. His enemies guard them, and his allies leave those at his border to him:
/// nobody can enter what an ally has taken.
/// </summary>
public sealed class UserObjectives(IBattleConfig battleConfig, IBattle battle, ICountriesRelationsProvider relations)
{
    private readonly HashSet<int> _provinces = [.. GetProvinces(battleConfig.task.victoryGoal)];

    public bool AreGuardedBy(int countryId, int provinceId) =>
        _provinces.Contains(provinceId) && battle.AreInEnemiesRelations(countryId, relations.userCountryId);

    public bool AreLeftAloneBy(int countryId, int provinceId) =>
        countryId != relations.userCountryId
        && _provinces.Contains(provinceId)
        && relations.GetAllianceWith(relations.userCountryId).allianceParticipants.Contains(countryId)
        && battle.GetProvinceNeighbours(provinceId).Any(neighbour => battle.IsUserProvince(neighbour.provinceId));

    private static IEnumerable<int> GetProvinces(ITaskInfo victoryGoal)
    {
        var toTake = victoryGoal.GetAll<CaptureProvincesTaskParameters>().Where(goal => goal.shouldBeOwned);
        return victoryGoal.GetProvincesToHold().Concat(toTake.Select(goal => goal.provincesIds ?? [])).SelectMany(provinces => provinces);
    }
}
