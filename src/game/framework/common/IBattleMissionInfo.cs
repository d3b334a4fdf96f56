using MapRoom.Missions;

namespace MapRoom.Framework;

/// <summary>The mission that is being played.</summary>
public interface IBattleMissionInfo
{
    int missionIndex { get; }
    string mapName { get; }
    DateTime startDate { get; }
    /// <summary>The term of the mission's name.</summary>
    string missionNameId { get; set; }
    ITaskInfo victoryGoal { get; }
    ITaskInfo defeatGoal { get; }
    /// <summary>Influence points for a victory.</summary>
    int reward { get; }
    IEnumerable<int> unlockableTasksIndexes { get; }
    int maxUserResources { get; }
    int maxUserTurnIncome { get; }
}
