namespace MapRoom.ContentCheck;

/// <summary>
/// Can each task of the computer players read its parameters, and do its ranges leave no holes? In a hole it would always act.
/// </summary>
public sealed class TaskParametersAreRead : IContentCheck
{
    private const string Address = "configs/ai_tasks";
    private static readonly string[] WithChances =
        ["PreyAttack", "CounterAttack", "Attack", "OccupyEmpty", "CloseGaps", "FortifyBorder", "PrepareAttack", "Retreat"];
    private static readonly string[] WithNumber = ["Rest", "Payment", "EncircleAndDestroy"];

    public void Run(Pack pack, Faults faults)
    {
        var fleets = pack.Get<AiNavyActionsParameters>("configs/ai_navy_actions").presets.Select(preset => preset.name).ToArray();
        foreach (var preset in pack.Get<AiTasksParameters>(Address).presets)
            foreach (var task in preset.tasks)
                Check(task.name, task.parameters, fleets, faults.In(Address).At($"preset {preset.name}").At(task.name));
    }

    private static void Check(string task, string parameters, string[] fleets, Faults faults)
    {
        if (task == "NavyTask")
            faults.Known("fleet preset", parameters, fleets);
        else if (task == "Landing")
            CheckLanding(parameters.Split('&'), faults);
        else if (task == "TutorialLandAttack")
            faults.Expect(parameters.Split('-').Length == 2, "expected two provinces such as 72-60");
        else if (WithChances.Contains(task))
            CheckChances(parameters, faults);
        else if (WithNumber.Contains(task))
            faults.Expect(float.TryParse(parameters, CultureInfo.InvariantCulture, out _), $"«{parameters}» is no number");
        else
            faults.Expect(parameters == "", $"takes no parameters, not «{parameters}»");
    }

    private static void CheckLanding(string[] parts, Faults faults)
    {
        faults.Expect(parts.Length == 2, "expected chances for important provinces, «&» and chances for others");
        foreach (var part in parts)
            CheckChances(part, faults);
    }

    private static void CheckChances(string text, Faults faults)
    {
        try
        {
            CheckRanges(SuperiorityChances.Parse(text), faults);
        }
        catch (FormatException fault)
        {
            faults.Add(fault.Message);
        }
    }

    private static void CheckRanges(SuperiorityChances chances, Faults faults)
    {
        var ranges = chances.ranges;
        var count = chances.probabilities.Count;
        foreach (var (one, next) in ranges.Zip(ranges.Skip(1)))
            faults.Expect(one.upperBound == next.lowerBound, $"the range behind {one.upperBound} begins at {next.lowerBound}");
        faults.Expect(ranges.Count == count, $"{ranges.Count} ranges have {count} chances");
        faults.Expect(chances.top > 0, "the last range begins at 0, so no unit would ever be brought up");
    }
}
