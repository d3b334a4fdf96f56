/*
 * Gives the mission window a scenario's name and map name.
 */
namespace MapRoom.Meta;

public interface IScenarioForMissionsInfo
{
    string scenarioNameId { get; }
    string mapName { get; }
}
