namespace MapRoom.Ai;

public interface IAiTasksRepository
{
    /// <summary>The turn's tasks in their order; none for an unknown preset.</summary>
    IReadOnlyList<IAiTask> GetPlayerTasks(string behaviorPresetName);
}
