namespace MapRoom.ContentCheck;

/// <summary>Do presets rest before they relocate, and end with a task whose orders are not thrown away?</summary>
public sealed class PresetsKeepTheirOrder : IContentCheck
{
    private const string Address = "configs/ai_tasks", Rest = "Rest";
    private static readonly string[] NeedRest =
        ["FortifyBorder", "CloseGaps", "PrepareAttack", "CreateSuperiority", "DefenseKeyProvinces", "RelocateCloserToBoundary"];
    private static readonly string[] Relocations = [.. NeedRest, "Retreat", "RescueEncircled", "EncircleAndDestroy"];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var preset in pack.Get<AiTasksParameters>(Address).presets.Where(preset => preset.tasks.Count > 0))
        {
            var names = preset.tasks.Select(task => task.name).ToList();
            var here = faults.In(Address).At($"preset {preset.name}");
            here.Expect(!Relocations.Contains(names[^1]),
                $"ends with {names[^1]}, whose orders would be thrown away; let Payment be the last task");
            if (names.Find(NeedRest.Contains) is { } first)
                here.Expect(names.TakeWhile(name => name != first).Contains(Rest), $"needs {Rest} before {first}");
        }
    }
}
