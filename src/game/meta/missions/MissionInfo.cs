/*
 * Joins a mission's configuration with its parsed goals and translated name. Plain values are read
 * through from the parameters, while the links to other missions are added after construction.
 */
using MapRoom.Missions;

namespace MapRoom.Meta;

public sealed class MissionInfo(MissionParameters parameters, ITaskInfo victoryGoal, ITaskInfo defeatGoal, string localizedName)
    : BaseObject, IMissionInfo
{
    /// <summary>
    /// Empty until MissionsFactory links the missions; a mission can open one that stands later in
    /// the configuration, so all of them must exist first.
    /// </summary>
    private readonly List<IMissionInfo> _unlockableTasks = [];

    public MissionParameters parameters { get; } = parameters;
    public int index => parameters.index;
    public string nameId => parameters.nameId;
    public string localizedNameId => localizedName;
    public ITaskInfo victoryGoal { get; } = victoryGoal;
    public ITaskInfo defeatGoal { get; } = defeatGoal;
    public int price => parameters.price;
    public int reward => parameters.reward;
    public string difficulty => parameters.difficulty;
    public IReadOnlyList<int> unlockableMissionsIndexes => parameters.unlockableTasksIndexes;
    public IReadOnlyList<IMissionInfo> unlockableTasksList => _unlockableTasks;

    internal void AddUnlockable(IMissionInfo mission) => _unlockableTasks.Add(mission);
}
