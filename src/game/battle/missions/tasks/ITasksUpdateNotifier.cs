namespace MapRoom.Missions;

public delegate void TasksUpdatedDelegate();

/// <summary>Signals when goals should be rechecked.</summary>
public interface ITasksUpdateNotifier
{
    event TasksUpdatedDelegate OnTasksUpdated;

    void UpdateTasks();
}
