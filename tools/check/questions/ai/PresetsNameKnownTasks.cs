using MapRoom.Ai;

namespace MapRoom.ContentCheck;

/// <summary>Does each preset of the computer players name tasks that exist? An unknown name silently becomes the fleets' task.</summary>
public sealed class PresetsNameKnownTasks : IQuestion
{
    private const string File = "configs/ai_tasks.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var presets = pack.Get<AiTasksParameters>("configs/ai_tasks").presets;
        return Find.Repeated("the preset", presets.Select(preset => preset.name), File).Concat(
            from preset in presets
            from fault in Find.Unknown("task", preset.tasks.Select(task => (task.name, $"{File}: preset {preset.name}")), AiTaskNames.All)
                .Concat(Find.Repeated("the task", preset.tasks.Select(task => task.name), $"{File}: preset {preset.name}"))
            select fault);
    }
}
