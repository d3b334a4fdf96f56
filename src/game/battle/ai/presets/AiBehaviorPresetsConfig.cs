namespace MapRoom.Ai;

public sealed class AiBehaviorPresetsConfig : AsyncDataInitializer<IAssetsContainer>, IAiBehaviorPresetsConfig
{
    private const string Address = "configs/ai_tasks";

    private readonly Dictionary<string, IReadOnlyList<TaskExecutionConfig>> _presets = [];

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var asset = assetsContainer.LoadAssetAsync<AiTasksParameters>(Address);
        yield return asset;
        foreach (var preset in asset.Demand().presets)
            _presets.Add(preset.name, [.. preset.tasks.Select(task => ToConfig(task, preset.name))]);
    }

    public IReadOnlyList<TaskExecutionConfig> GetTasksOrder(string presetName) => _presets.GetValueOrDefault(presetName, []);

    private static TaskExecutionConfig ToConfig(AiTasksSettings task, string presetName)
    {
        if (!AiTaskNames.IsKnown(task.name))
            Log.Line($"{Address}: the preset '{presetName}' names an unknown task '{task.name}'; the navy task runs instead.");
        return new TaskExecutionConfig(AiTaskNames.ToTaskType(task.name), task.parameters);
    }
}
