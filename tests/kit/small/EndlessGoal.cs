namespace MapRoom.Tests.Kit;

/// <summary>A goal that nobody ever reaches.</summary>
public sealed class EndlessGoal : ITaskInfo, ITask
{
    public event TaskStateUpdated? OnTaskStateUpdated
    {
        add { }
        remove { }
    }

    public event TaskCompletedDelegate? OnSubtaskCompleted
    {
        add { }
        remove { }
    }

    public TaskType type => default;
    public string description => "";
    public string fullGoalDescription => "";
    public string shortDescription => "";
    public int counter => 0;
    public string counterType => "";
    public bool isLost => false;
    public int turnsNeeded => 0;

    public ITask CreateBattleTask(ITasksFactory tasksFactory) => this;

    public bool IsConditionPerformed() => false;

    public bool CheckForFeasibility() => true;

    public string GetFullDescription(bool isPerformed) => "";

    public bool UpdateCounter() => false;

    public void SaveInternalStateTo(BinaryWriter writer)
    {
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
    }
}
