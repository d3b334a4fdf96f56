/*
 * Carries a scenario's name and map name to the mission window.
 */
namespace MapRoom.Meta;

internal sealed record ScenarioForMissionsInfo(string scenarioNameId, string mapName) : IScenarioForMissionsInfo;
