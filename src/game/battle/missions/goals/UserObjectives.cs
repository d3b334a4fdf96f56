using MapRoom.Diplomacy;

namespace MapRoom.Missions;

/// <summary>
/// The provinces that decide the user's mission: those that he must take or hold, and those that he must not lose. His enemies guard
/// them, and his allies leave those at his border to him, as they do with those of his special task: nobody can enter what an ally has
/// taken.
/// </summary>
public sealed class UserObjectives(
    IBattleConfig battleConfig, IBattle battle, ICountriesRelationsProvider relations, IActiveSpecialTaskController? specialTask = null)
{
    private readonly HashSet<int> _provinces =
    [
        .. battleConfig.task.victoryGoal.GetProvincesToOwn(),
        .. battleConfig.task.defeatGoal.GetAll<CaptureProvincesTaskParameters>().SelectMany(goal => goal.provincesIds ?? []),
    ];

    public bool Contain(int provinceId) => _provinces.Contains(provinceId);

    public bool AreGuardedBy(int countryId, int provinceId) =>
        Contain(provinceId) && battle.AreInEnemiesRelations(countryId, relations.userCountryId);

    public bool AreLeftAloneBy(int countryId, int provinceId) =>
        countryId != relations.userCountryId
        && (Contain(provinceId) || specialTask?.activeTaskProvinces.Contains(provinceId) == true)
        && relations.GetAllianceWith(relations.userCountryId).allianceParticipants.Contains(countryId)
        && battle.GetProvinceNeighbours(provinceId).Any(neighbour => battle.IsUserProvince(neighbour.provinceId));
}
