/*
 * Describes the window in which a country and a mission are picked. It holds the selection itself
 * and raises events for clicks, and MissionSelector fills it in response.
 */
namespace MapRoom.Meta;

public delegate void SelectTaskDelegate(int countryId, int taskIndex);
public delegate void SelectCountryDelegate(int countryId);

public interface ISelectMissionView
{
    event SelectTaskDelegate OnStartMissionCommand;
    event SelectCountryDelegate OnUnlockedCountrySelected;
    event SelectCountryDelegate OnLockedCountrySelected;
    event SelectCountryDelegate OnSelectedCountryClick;
    event SelectTaskDelegate OnLockedTaskSelected;
    event SelectTaskDelegate OnTaskSelected;

    int selectedCountryId { get; }
    /// <summary>
    /// Negative when no open mission is selected; MissionSelector then shows the details of mission
    /// 0 and keeps the play button inactive.
    /// </summary>
    int selectedTaskIndex { get; }

    void Show();

    void Close();

    void SetPlayButtonActive(bool active);

    void SetScenarioInfo(IScenarioForMissionsInfo scenarioInfo);

    void FillCountries(IReadOnlyList<ICountryMissionUIInfo> countries);

    void FillTasks(IReadOnlyList<IShortMissionUIInfo> tasks);

    /// <summary>Null when there is no mission to show.</summary>
    void SetMissionInfo(IFullMissionUIInfo? missionInfo);

    void SetAllTasksUnlocked();
}
