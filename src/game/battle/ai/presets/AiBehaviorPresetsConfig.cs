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
            _presets.Add(preset.name, [.. preset.tasks.Where(task => IsKnown(task, preset.name)).Select(ToConfig)]);
    }

    public IReadOnlyList<TaskExecutionConfig> GetTasksOrder(string presetName) => _presets.GetValueOrDefault(presetName, []);

    private static bool IsKnown(AiTasksSettings task, string presetName)
    {
        if (AiTaskNames.IsKnown(task.name))
            return true;
        Log.Error($"{Address}: there is no task '{task.name}', and the preset '{presetName}' goes without it; use a name from AiTaskNames");
        return false;
    }

    private static TaskExecutionConfig ToConfig(AiTasksSettings task) => new(AiTaskNames.ToTaskType(task.name), task.parameters);
}
