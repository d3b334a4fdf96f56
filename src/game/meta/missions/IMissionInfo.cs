/*
 * Describes one mission: goals, price, reward and difficulty. The missions it opens are given
 * twice, as indexes and as the mission objects themselves.
 */
using MapRoom.Missions;

namespace MapRoom.Meta;

public interface IMissionInfo
{
    int index { get; }
    string nameId { get; }
    string localizedNameId { get; }
    ITaskInfo victoryGoal { get; }
    ITaskInfo defeatGoal { get; }
    int price { get; }
    int reward { get; }
    string difficulty { get; }
    IReadOnlyList<int> unlockableMissionsIndexes { get; }
    IReadOnlyList<IMissionInfo> unlockableTasksList { get; }
}
