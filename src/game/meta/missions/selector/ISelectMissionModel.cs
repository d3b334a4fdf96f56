/*
 * Stands between the mission window and the rules for starting and unlocking. MissionSelector
 * reads its data from here and hands over the player's choices. Results come back as events:
 * OnTasksUnlocked refreshes the window, the other two are passed on to IMissionSelectorOutput.
 */
namespace MapRoom.Meta;

public delegate void TasksUnlockedDelegate();
public delegate void StartMissionDelegate(ISelectedMissionInfo missionInfo);
public delegate void UserWantsUnlockCountryDelegate(string mapName);

/// <summary>What the player can do in the mission selector.</summary>
public interface ISelectMissionModel
{
    event TasksUnlockedDelegate OnTasksUnlocked;
    event StartMissionDelegate OnStartMission;
    event UserWantsUnlockCountryDelegate OnUnlockCountry;

    IScenarioForMissionsInfo GetScenarioInfo(string scenarioId);

    IReadOnlyList<ICountryMissionUIInfo> GetCountriesInfoFor(string scenarioId);

    IReadOnlyList<IShortMissionUIInfo> GetAllMissionsShortInfo(string scenarioId, int countryId);

    IFullMissionUIInfo GetMissionUIInfo(string scenarioId, int countryId, int taskIndex);

    void ShowInfoForLockedCountry(string scenarioId, int countryId);

    void ShowInfoForLockedTask(string scenarioId, int countryId, int taskIndex);

    /// <summary>
    /// Returns nothing; MissionSelector goes on only when OnStartMission brings a mission.
    /// </summary>
    void TryStartMission(string scenarioId, int countryId, int taskIndex);
}
