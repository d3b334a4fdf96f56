/*
 * Identifies the mission to play by map, scenario, country and index.
 */
namespace MapRoom.Meta;

public interface ISelectedMissionInfo
{
    string mapName { get; }
    string scenarioId { get; }
    int countryId { get; }
    int taskIndex { get; }
}
