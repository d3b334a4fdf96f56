namespace MapRoom.Ai;

public interface IAiBehaviorPresetsConfig
{
    IReadOnlyList<TaskExecutionConfig> GetTasksOrder(string presetName);
}
