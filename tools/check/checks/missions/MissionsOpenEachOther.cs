namespace MapRoom.ContentCheck;

/// <summary>Does each mission stand at its own index, and can it be reached from those that are open from the start?</summary>
public sealed class MissionsOpenEachOther : IContentCheck
{
    private const string Address = "configs/tasks";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Get<MissionsConfig>(Address).scenarios)
            foreach (var country in scenario.countries)
                Check(country.missions, faults.In(Address).At(scenario.scenarioId).At($"country {country.countryId}"));
    }

    private static void Check(MissionParameters[] missions, Faults faults)
    {
        var open = FindOpen(missions);
        faults.Expect(missions is [{ unlockedByDefault: true }, ..], "mission 0 must be unlocked by default");
        foreach (var (place, mission) in missions.Index())
        {
            var here = faults.At($"mission {place}");
            here.Expect(mission.index == place, $"index is {mission.index}, expected {place}");
            here.Expect(open.Contains(place), "no other mission unlocks it");
            here.At("unlockableTasksIndexes")
                .Known("mission", mission.unlockableTasksIndexes, Enumerable.Range(0, missions.Length).ToArray());
        }
    }

    /// <summary>Those that are open from the start, and whatever they open, and so on.</summary>
    private static HashSet<int> FindOpen(MissionParameters[] missions)
    {
        var open = new HashSet<int>();
        var next = new Stack<int>(Enumerable.Range(0, missions.Length).Where(place => missions[place].unlockedByDefault));
        while (next.TryPop(out var place))
            if (place >= 0 && place < missions.Length && open.Add(place))
                Array.ForEach(missions[place].unlockableTasksIndexes, next.Push);
        return open;
    }
}
