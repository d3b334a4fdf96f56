namespace MapRoom.Ai;

public sealed class AiNavyActionsPresetsConfig : AsyncDataInitializer<IAssetsContainer>, IAiNavyActionsPresetsConfig
{
    private const string Address = "configs/ai_navy_actions";

    private readonly Dictionary<string, IReadOnlyList<AiNavyActionSettings>> _presets = [];

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var asset = assetsContainer.LoadAssetAsync<AiNavyActionsParameters>(Address);
        yield return asset;
        foreach (var preset in asset.Demand().presets)
            _presets.Add(preset.name, [.. preset.actions.Where(action => IsKnown(action, preset.name)).Select(ToSettings)]);
    }

    public IReadOnlyList<AiNavyActionSettings> GetActionsListBy(string presetName) => _presets.GetValueOrDefault(presetName)
        ?? throw new InvalidDataException($"{Address} has no preset '{presetName}': add it, or name another one in configs/ai_tasks.");

    private static bool IsKnown(AiNavyActionParams action, string presetName)
    {
        if (AiNavyActionNames.IsKnown(action.actionName))
            return true;
        Log.Error($"{Address}: there is no action '{action.actionName}', and the preset '{presetName}' goes without it; "
            + "use a name from AiNavyActionNames");
        return false;
    }

    private static AiNavyActionSettings ToSettings(AiNavyActionParams action) =>
        new(AiNavyActionNames.ToActionType(action.actionName), action.probability);
}
