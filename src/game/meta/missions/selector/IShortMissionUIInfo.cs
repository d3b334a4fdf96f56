/*
 * Describes one row in the list of a country's missions.
 */
namespace MapRoom.Meta;

public interface IShortMissionUIInfo
{
    string nameId { get; }
    int reward { get; }
    string difficulty { get; }
    bool isUnlocked { get; }
    bool completed { get; }
}
