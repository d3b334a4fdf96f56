/*
 * Keeps the player's chosen mission and start bonus, then starts a battle from both. SelectMission
 * has to come before StartMission and before either selected id is read, since missionInfo throws
 * until then. SelectStartBonus may be left out, and the index is then -1.
 */
namespace MapRoom.Meta;

public sealed class NewMissionStarter(
    IBattleStarter battleStarter, IMetaResourcesProvider resourcesProvider, IBattleProgressStorage progressStorage)
    : BaseObject, INewMissionStarter
{
    private const int NoBonus = -1;
    private ISelectedMissionInfo? _missionInfo;
    private int _startBonusIndex = NoBonus;

    public string selectedScenarioId => missionInfo.scenarioId;
    public int selectedCountryId => missionInfo.countryId;

    private ISelectedMissionInfo missionInfo => _missionInfo ?? throw new InvalidOperationException("No mission is selected yet");

    /// <summary>Only now does an unfinished battle go: until here the player may turn back to it.</summary>
    public void StartMission()
    {
        // Read first, so that a missing mission throws before the expenses are flushed and the
        // stored battle is cleared.
        var mission = missionInfo;
        resourcesProvider.FlushInfluencePointsExpenses();
        progressStorage.Clear();
        battleStarter.StartBattleFor(mission.mapName, mission.scenarioId, mission.countryId, mission.taskIndex, _startBonusIndex);
    }

    public void SelectMission(ISelectedMissionInfo missionInfo) => _missionInfo = missionInfo;

    public void SelectStartBonus(int startBonusIndex) => _startBonusIndex = startBonusIndex;
}
