/*
 * Checks the parameter text of each task in the computer players' presets, the expected form being
 * chosen by the task's name. The public method walks presets and tasks and hands each task to its
 * private overload, which answers with fault texts; an empty answer means that the task passes.
 * Texts with chances go on to FindHoles, which parses them and compares neighbouring ranges.
 */
using MapRoom.Ai;

namespace MapRoom.ContentCheck;

/// <summary>Can each task of the computer players read its parameters, and do its ranges leave no holes? In a hole it would always act.</summary>
public sealed class TaskParametersAreRead : IQuestion
{
    /// <summary>
    /// A task named neither here, nor in WithNumber, nor in a case of its own below must have no
    /// parameters, so a new task that takes some has to be entered.
    /// </summary>
    private static readonly string[] WithChances = ["PreyAttack", "CounterAttack", "Attack", "OccupyEmpty", "CloseGaps", "FortifyBorder", "PrepareAttack", "Retreat"];
    private static readonly string[] WithNumber = ["Rest", "Payment", "EncircleAndDestroy"];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var fleets = pack.Get<AiNavyActionsParameters>("configs/ai_navy_actions").presets.Select(preset => preset.name).ToArray();
        return from preset in pack.Get<AiTasksParameters>("configs/ai_tasks").presets
               from task in preset.tasks
               from fault in FindFaults(task, $"configs/ai_tasks.json: preset {preset.name}, {task.name}", fleets)
               select fault;
    }

    /// <summary>
    /// «Landing» needs exactly one «&amp;»: «a&amp;b» has both halves checked for holes, while «a»
    /// or «a&amp;b&amp;c» gives a single fault. Numbers are read with the invariant culture, so 0.5
    /// passes whatever the machine's language.
    /// </summary>
    private static IEnumerable<string> FindFaults(AiTasksSettings task, string place, string[] fleets) => task.name switch
    {
        "NavyTask" => Find.Unknown("fleet preset", [(task.parameters, place)], fleets),
        "Landing" => task.parameters.Split('&') is { Length: 2 } parts ? parts.SelectMany(part => FindHoles(part, place)) : [$"{place}: expected chances for important provinces, «&» and chances for others"],
        "TutorialLandAttack" => task.parameters.Split('-').Length == 2 ? [] : [$"{place}: expected two provinces such as 72-60"],
        _ when WithChances.Contains(task.name) => FindHoles(task.parameters, place),
        _ when WithNumber.Contains(task.name) => float.TryParse(task.parameters, CultureInfo.InvariantCulture, out _) ? [] : [$"{place}: «{task.parameters}» is no number"],
        _ => task.parameters == "" ? [] : [$"{place}: takes no parameters, not «{task.parameters}»"],
    };

    private static IEnumerable<string> FindHoles(string text, string place)
    {
        SuperiorityChances chances;
        try
        {
            chances = SuperiorityChances.Parse(text);
        }
        catch (FormatException fault)
        {
            return [$"{place}: {fault.Message}"];
        }
        // Pairs each range with the next, so three ranges give two pairs and a single one gives
        // none. After 0 to 2, a range from 3 is a hole and one from 1 an overlap; both are
        // reported, as the bounds must be equal.
        var holes = chances.ranges.Zip(chances.ranges.Skip(1)).Where(pair => pair.First.upperBound != pair.Second.lowerBound);
        return
        [
            .. holes.Select(pair => $"{place}: the range behind {pair.First.upperBound} begins at {pair.Second.lowerBound}"),
            .. chances.ranges.Count == chances.probabilities.Count ? Array.Empty<string>() : [$"{place}: {chances.ranges.Count} ranges have {chances.probabilities.Count} chances"],
            .. chances.top > 0 ? Array.Empty<string>() : [$"{place}: the last range begins at 0, so no unit would ever be brought up"],
        ];
    }
}
