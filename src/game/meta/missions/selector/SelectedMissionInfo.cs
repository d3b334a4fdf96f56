/*
 * Carries the chosen mission from SelectMissionModel.TryStartMission to the listeners of
 * OnStartMission.
 */
namespace MapRoom.Meta;

internal sealed record SelectedMissionInfo(string mapName, string scenarioId, int countryId, int taskIndex) : ISelectedMissionInfo;
