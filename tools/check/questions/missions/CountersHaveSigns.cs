using MapRoom.Missions;

namespace MapRoom.ContentCheck;

/// <summary>Does each goal that the battle's panel can count have its picture?</summary>
public sealed class CountersHaveSigns : IQuestion
{
    private const string Atlas = "graphics/atlas/battle_gui";

    public IEnumerable<string> FindFaults(Pack pack) =>
        Find.Unknown("sprite", pack.Goals.Where(goal => goal is { IsGroup: false, IsVictory: true }).SelectMany(goal => NamesFor(goal).Select(name => ($"task-{name.ToLowerInvariant()}", goal.Place))), pack.Sprites(Atlas));

    /// <summary>Goals about units have a picture for each type; tanks stand for all.</summary>
    private static IEnumerable<string> NamesFor(Goal goal) => goal.Parameters switch
    {
        DestroyDivisionsParameters it => (it.unitType ?? [World.TroopsUnitType.Tanks]).Select(type => $"{goal.Node.taskType}{type}"),
        HireReinforcementsParameters it => (it.unitType ?? [World.TroopsUnitType.Tanks]).Select(type => $"{goal.Node.taskType}{type}"),
        _ => [$"{goal.Node.taskType}"],
    };
}
