namespace MapRoom.Missions;

/// <summary>A goal as it reads, and as it can be brought to life in a battle.</summary>
public interface ITaskInfo
{
    TaskType type { get; }

    string description { get; }

    /// <summary>The text with room for a counter.</summary>
    string fullGoalDescription { get; }

    ITask CreateBattleTask(ITasksFactory tasksFactory);
}
