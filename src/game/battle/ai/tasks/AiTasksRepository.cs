namespace MapRoom.Ai;

public sealed class AiTasksRepository(IAiBehaviorPresetsConfig presetsConfig, IReadOnlyList<IAiTask> availableTasks)
    : BaseObject, IAiTasksRepository
{
    private readonly Dictionary<string, IReadOnlyList<IAiTask>> _presets = [];

    public IReadOnlyList<IAiTask> GetPlayerTasks(string behaviorPresetName)
    {
        if (!_presets.TryGetValue(behaviorPresetName, out var tasks))
            _presets[behaviorPresetName] = tasks = InitializePreset(behaviorPresetName);
        return tasks;
    }

    private List<IAiTask> InitializePreset(string presetName)
    {
        var tasks = new List<IAiTask>();
        foreach (var config in presetsConfig.GetTasksOrder(presetName))
            if (availableTasks.FirstOrDefault(task => task.GetType().Name == config.taskType) is { } task
                && TryConfigure(task, presetName, config))
                tasks.Add(task);
        return tasks;
    }

    /// <summary>
    /// A misconfigured task is skipped: the country can play without it, while an exception here would return in every frame, and the
    /// country's turn would never end.
    /// </summary>
    private static bool TryConfigure(IAiTask task, string presetName, TaskExecutionConfig config)
    {
        try
        {
            task.AddConfig(presetName, config.taskParameters);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"configs/ai_tasks, preset '{presetName}', {config.taskType} with '{config.taskParameters}'", error);
            return false;
        }
    }
}
