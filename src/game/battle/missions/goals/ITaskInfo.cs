namespace MapRoom.Missions;

/// <summary>A goal's texts, and the factory of its runtime task.</summary>
public interface ITaskInfo
{
    TaskType type { get; }

    string description { get; }

    /// <summary>The text with a placeholder for the counter.</summary>
    string fullGoalDescription { get; }

    ITask CreateBattleTask(ITasksFactory tasksFactory);
}
