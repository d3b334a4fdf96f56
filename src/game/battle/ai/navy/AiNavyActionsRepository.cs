namespace MapRoom.Ai;

public sealed class AiNavyActionsRepository(IReadOnlyList<IAiNavyAction> availableActions, IAiNavyActionsPresetsConfig presetsConfig)
    : BaseObject, IAiNavyActionsRepository
{
    private readonly Dictionary<string, List<IAiNavyAction>> _countriesActions = [];

    public IReadOnlyList<IAiNavyAction> GetActionsForPreset(string presetName)
    {
        if (!_countriesActions.TryGetValue(presetName, out var actions))
            _countriesActions[presetName] = actions = InitializePresetActions(presetName);
        return actions;
    }

    private List<IAiNavyAction> InitializePresetActions(string presetName) => [.. presetsConfig.GetActionsListBy(presetName).Select(Weigh)];

    private AiNavyAction Weigh(AiNavyActionSettings settings) =>
        new(availableActions.First(action => action.GetType().Name == settings.actionType), settings.executionProbability);

    /// <summary>A shared action with the weight that one preset gives it.</summary>
    private sealed record AiNavyAction(IAiNavyAction action, int selectionProbability) : IAiNavyAction
    {
        public bool Perform(IProvince navyTroopsProvince, IPlayer player, IAiMemory memory) =>
            action.Perform(navyTroopsProvince, player, memory);
    }
}
