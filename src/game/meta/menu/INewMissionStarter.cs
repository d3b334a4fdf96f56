/*
 * Takes the chosen mission and start bonus, and starts the mission.
 */
namespace MapRoom.Meta;

public interface INewMissionStarter
{
    string selectedScenarioId { get; }
    int selectedCountryId { get; }

    void StartMission();

    void SelectMission(ISelectedMissionInfo missionInfo);

    void SelectStartBonus(int startBonusIndex);
}
