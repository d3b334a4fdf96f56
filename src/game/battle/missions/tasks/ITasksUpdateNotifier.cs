namespace MapRoom.Missions;

public delegate void TasksUpdatedDelegate();

/// <summary>The pulse on which goals are checked again.</summary>
public interface ITasksUpdateNotifier
{
    event TasksUpdatedDelegate OnTasksUpdated;
}
