namespace MapRoom.ContentCheck;

/// <summary>Does who pays for the start of a chain mostly see it go on? It does so only when its start event is drawn again.</summary>
public sealed class ChainsPayBack : IContentCheck
{
    private const string Address = "configs/events_chains";

    /// <summary>With this share of the draws the next event comes within 20 turns in seven cases of ten.</summary>
    private const float MinShare = 0.3f;

    public void Run(Pack pack, Faults faults)
    {
        var ofTwoSubjects = pack.Get<EventsConfig>("configs/events_info").events
            .Where(it => it.effectsForOption1.Concat(it.effectsForOption2).Any(effect => !effect.isSubject1Basic))
            .Select(it => it.id).ToHashSet();
        var groups = pack.Get<EventsGroupsConfig>("configs/events_groups").groupsForPairs.ToLookup(
            row => (row.scenarioId, row.countryId), row => row.eventGroups);
        foreach (var chain in pack.Get<EventsChainsConfig>(Address).eventsChainsForPairs)
        {
            var here = faults.In(Address).At(chain.scenarioId).At($"country {chain.countryId}");
            var starts = Array.FindAll(chain.events, it => it.isStartEvent && it.optionsNextEventIndexes.Any(next => next >= 0));
            here.Expect(starts.Length <= 1,
                $"has {starts.Length} chains, expected at most 1: a second one makes the game forget the first");
            foreach (var start in starts)
            {
                here.At(start.id).Expect(!ofTwoSubjects.Contains(start.id),
                    "begins a chain that goes on unpaid when no second subject is found; it must have effects on the first one only");
                CheckShare(start, chain.events, [.. groups[(chain.scenarioId, chain.countryId)].SelectMany(it => it)], here.At(start.id));
            }
        }
    }

    private static void CheckShare(
        EventInChainParameters start, EventInChainParameters[] events, EventGroupParameters[] groups, Faults faults)
    {
        var share = groups.Where(it => it.eventGroup == start.group).Sum(it => it.weight) / groups.Sum(it => it.weight)
            / events.Count(it => it.isStartEvent && it.group == start.group);
        faults.Expect(share >= MinShare, FormattableString.Invariant(
            $"begins a chain but is drawn with a chance of {share:0.00}, expected {MinShare} or more: give it a heavy group of its own"));
    }
}
