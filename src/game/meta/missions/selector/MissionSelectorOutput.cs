/*
 * Leads on from the mission window. A chosen mission is stored in the mission starter before the
 * bonus chooser opens, so it is already known when the battle is started from there.
 */
namespace MapRoom.Meta;

public sealed class MissionSelectorOutput(
    IStartBonusesChooser startBonusesChooser, ICountriesUnlocker countriesUnlocker, INewMissionStarter newMissionStarter)
    : BaseObject, IMissionSelectorOutput
{
    public event Action? OnCountriesUnlockerShown;

    /// <summary>
    /// The event is raised from the callback given to the unlocker, so listeners hear of it only
    /// when the unlocker makes that call.
    /// </summary>
    public void GoToCountriesUnlocker(string mapName) => countriesUnlocker.Show(mapName, () => OnCountriesUnlockerShown?.Invoke());

    public void StartMission(ISelectedMissionInfo missionInfo)
    {
        newMissionStarter.SelectMission(missionInfo);
        startBonusesChooser.Show();
    }
}
