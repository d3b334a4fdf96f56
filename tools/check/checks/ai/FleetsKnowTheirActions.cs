namespace MapRoom.ContentCheck;

/// <summary>Does each fleet preset name actions that exist? The game leaves out an unknown one.</summary>
public sealed class FleetsKnowTheirActions : IContentCheck
{
    private const string Address = "configs/ai_navy_actions";

    public void Run(Pack pack, Faults faults)
    {
        var presets = pack.Get<AiNavyActionsParameters>(Address).presets;
        var known = AiNavyActionNames.All.ToHashSet();
        faults.In(Address).Once("preset", presets.Select(preset => preset.name));
        foreach (var preset in presets)
            faults.In(Address).At($"preset {preset.name}").Known("action", preset.actions.Select(action => action.actionName), known);
    }
}
