namespace MapRoom.ContentCheck;

/// <summary>Does each chain of events name events that exist, followed by others of the same chain?</summary>
public sealed class ChainsLeadSomewhere : IContentCheck
{
    private const string Address = "configs/events_chains", Groups = "configs/events_groups";

    public void Run(Pack pack, Faults faults)
    {
        var events = pack.Get<EventsConfig>("configs/events_info").events.Select(it => it.id).ToHashSet();
        var weights = pack.Get<EventsGroupsConfig>(Groups).groupsForPairs.ToLookup(row => (row.scenarioId, row.countryId));
        foreach (var chain in pack.Get<EventsChainsConfig>(Address).eventsChainsForPairs)
        {
            var here = faults.In(Address).At(chain.scenarioId).At($"country {chain.countryId}");
            here.Known("event", chain.events.Select(it => it.id), events);
            CheckOrder(chain.events, here);
            var groups = weights[(chain.scenarioId, chain.countryId)].SelectMany(row => row.eventGroups).Select(it => it.eventGroup);
            var used = chain.events.Where(it => it.isStartEvent).Select(it => it.group);
            faults.In(Groups).At(chain.scenarioId).At($"country {chain.countryId}").Complete("group", groups, used);
        }
    }

    private static void CheckOrder(EventInChainParameters[] events, Faults faults)
    {
        var indexes = events.Select(it => it.uniqueIndex).Append(-1).ToHashSet();
        faults.Once("event", events.Select(it => it.uniqueIndex));
        foreach (var it in events)
        {
            faults.At($"event {it.uniqueIndex}").Known("following event", it.optionsNextEventIndexes, indexes);
            faults.At($"event {it.uniqueIndex}")
                .Expect(it.optionsNextEventIndexes.Length == 2, "optionsNextEventIndexes needs two entries");
        }
    }
}
