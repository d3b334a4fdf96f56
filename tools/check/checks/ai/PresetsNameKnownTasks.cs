namespace MapRoom.ContentCheck;

/// <summary>Does each preset of the computer players name tasks that exist? The game leaves out an unknown one.</summary>
public sealed class PresetsNameKnownTasks : IContentCheck
{
    private const string Address = "configs/ai_tasks";

    public void Run(Pack pack, Faults faults)
    {
        var presets = pack.Get<AiTasksParameters>(Address).presets;
        var known = AiTaskNames.All.ToHashSet();
        faults.In(Address).Once("preset", presets.Select(preset => preset.name));
        foreach (var preset in presets)
        {
            var names = preset.tasks.Select(task => task.name).ToArray();
            faults.In(Address).At($"preset {preset.name}").Known("task", names, known);
            // A task may come twice in a turn, but only the first parameters count.
            faults.In(Address).At($"preset {preset.name}").Once("task", preset.tasks.Distinct().Select(task => task.name));
        }
    }
}
