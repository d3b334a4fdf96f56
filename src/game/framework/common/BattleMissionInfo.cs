using MapRoom.Meta;
using MapRoom.Missions;

namespace MapRoom.Framework;

public sealed class BattleMissionInfo(IScenarioInfo scenario, IMissionInfo mission) : BaseObject, IBattleMissionInfo
{
    public int missionIndex { get; } = mission.index;
    public string mapName { get; } = scenario.mapName;
    public DateTime startDate { get; } = scenario.date;
    public string missionNameId { get; set; } = mission.nameId;
    public ITaskInfo victoryGoal { get; } = mission.victoryGoal;
    public ITaskInfo defeatGoal { get; } = mission.defeatGoal;
    public int reward { get; } = mission.reward;
    public IEnumerable<int> unlockableTasksIndexes { get; } = mission.unlockableMissionsIndexes;
    public int maxUserResources { get; } = scenario.maxUserResources;
    public int maxUserTurnIncome { get; } = scenario.maxUserTurnIncome;
}
