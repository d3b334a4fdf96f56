namespace MapRoom.ContentCheck;

/// <summary>Does each goal that the battle's panel can count have its picture?</summary>
public sealed class CountersHaveSigns : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var signs = pack.Sprites("graphics/atlas/battle_gui");
        foreach (var goal in pack.Goals.Where(goal => goal is { IsGroup: false, IsVictory: true }))
            goal.FaultsIn(faults).Known("sprite", NamesOf(goal).Select(name => $"task-{name.ToLowerInvariant()}"), signs);
    }

    /// <summary>Goals about units have a picture for each type; tanks stand for all.</summary>
    private static IEnumerable<string> NamesOf(Goal goal) => goal.Parameters switch
    {
        DestroyDivisionsParameters it => NamesOf(goal.Node.taskType, it.unitType),
        HireReinforcementsParameters it => NamesOf(goal.Node.taskType, it.unitType),
        _ => [$"{goal.Node.taskType}"],
    };

    private static IEnumerable<string> NamesOf(TaskType task, TroopsUnitType[]? types) =>
        (types ?? [TroopsUnitType.Tanks]).Select(type => $"{task}{type}");
}
