using MapRoom.Ai;

namespace MapRoom.ContentCheck;

/// <summary>Do presets rest before they relocate, and end with a task whose orders are not thrown away?</summary>
public sealed class PresetsKeepTheirOrder : IQuestion
{
    private static readonly string[] NeedRest = ["FortifyBorder", "CloseGaps", "PrepareAttack", "CreateSuperiority", "DefenseKeyProvinces", "RelocateCloserToBoundary"];
    private static readonly string[] Relocations = [.. NeedRest, "Retreat", "RescueEncircled", "EncircleAndDestroy"];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        foreach (var preset in pack.Get<AiTasksParameters>("configs/ai_tasks").presets)
        {
            var names = preset.tasks.Select(task => task.name).ToList();
            if (names.Count > 0 && Relocations.Contains(names[^1]))
                yield return $"configs/ai_tasks.json: preset {preset.name} ends with {names[^1]}, whose orders would be thrown away; let Payment be the last task";
            if (names.Find(NeedRest.Contains) is { } first && (uint)names.IndexOf("Rest") > (uint)names.IndexOf(first))
                yield return $"configs/ai_tasks.json: preset {preset.name} needs Rest before {first}";
        }
    }
}
