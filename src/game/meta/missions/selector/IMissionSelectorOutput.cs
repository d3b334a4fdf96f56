/*
 * Takes the player from the mission window to the next one.
 */
namespace MapRoom.Meta;

public interface IMissionSelectorOutput
{
    event Action OnCountriesUnlockerShown;

    void GoToCountriesUnlocker(string mapName);

    void StartMission(ISelectedMissionInfo missionInfo);
}
