using MapRoom.Meta;

namespace MapRoom.ContentCheck;

/// <summary>Does each mission stand at its own index, and can it be reached from those that are open from the start?</summary>
public sealed class MissionsOpenEachOther : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Get<MissionsConfig>("configs/tasks").scenarios
        from country in scenario.countries
        from fault in FindFaults(country.missions)
        select $"configs/tasks.json: {scenario.scenarioId}, country {country.countryId}, {fault}";

    private static IEnumerable<string> FindFaults(MissionParameters[] missions)
    {
        var open = missions.Index().Where(mission => mission.Item.unlockedByDefault).Select(mission => mission.Index).ToHashSet();
        for (var before = -1; before < open.Count;)
        {
            before = open.Count;
            open.UnionWith(open.Where(index => index < missions.Length).SelectMany(index => missions[index].unlockableTasksIndexes).ToArray());
        }
        return
        [
            .. from mission in missions.Index() where mission.Item.index != mission.Index select $"mission {mission.Index}: index is {mission.Item.index}, expected {mission.Index}",
            .. from index in open where index < 0 || index >= missions.Length select $"unlockableTasksIndexes: there is no mission {index}",
            .. from mission in missions.Index() where !open.Contains(mission.Index) select $"mission {mission.Index}: no other mission unlocks it",
            .. missions is [{ unlockedByDefault: true }, ..] ? Array.Empty<string>() : ["mission 0 must be unlocked by default"],
        ];
    }
}
