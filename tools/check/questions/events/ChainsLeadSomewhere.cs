/*
 * Checks each chain of events against the list of events, against the group weights and against
 * itself. The public FindFaults loads the three tables once and hands each chain over with the
 * groups weighted for its scenario and country. An event's id is looked up among all events, its
 * uniqueIndex only within the chain.
 */
using MapRoom.Events;

namespace MapRoom.ContentCheck;

/// <summary>Does each chain of events name events that exist, followed by others of the same chain?</summary>
public sealed class ChainsLeadSomewhere : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var events = pack.Get<EventsConfig>("configs/events_info").events.Select(it => it.id).ToArray();
        var weights = pack.Get<EventsGroupsConfig>("configs/events_groups").groupsForPairs;
        return pack.Get<EventsChainsConfig>("configs/events_chains").eventsChainsForPairs.SelectMany(chain => FindFaults(chain, events, GroupsOf(chain, weights)));
    }

    /// <summary>
    /// Scenario and country must both match. A chain without such a row gets no groups, so none of
    /// its start events finds a weight.
    /// </summary>
    private static IEnumerable<EventGroup> GroupsOf(ScenarioCountryEventsChains chain, ScenarioCountryEventGroup[] weights) =>
        weights.Where(row => (row.scenarioId, row.countryId) == (chain.scenarioId, chain.countryId)).SelectMany(row => row.eventGroups).Select(it => it.eventGroup);

    private static IEnumerable<string> FindFaults(ScenarioCountryEventsChains chain, string[] events, IEnumerable<EventGroup> groups)
    {
        var place = $"configs/events_chains.json: {chain.scenarioId}, country {chain.countryId}";
        // Each following index is paired with the event that names it, so that a fault points
        // there.
        var followers = chain.events.SelectMany(it => it.optionsNextEventIndexes.Select(next => (next, $"{place}, event {it.uniqueIndex}")));
        var starts = chain.events.Where(it => it.isStartEvent).Select(it => (it.group, $"{place}, event {it.uniqueIndex}"));
        // The index -1 is accepted as a follower although no event needs to bear it. Weights are
        // asked for start events only.
        return
        [
            .. Find.Repeated("the event", chain.events.Select(it => it.uniqueIndex), place),
            .. Find.Unknown("event", chain.events.Select(it => (it.id, place)), events),
            .. Find.Unknown("following event", followers, chain.events.Select(it => it.uniqueIndex).Append(-1)),
            .. Find.Unknown("weight for the group", starts, groups),
            .. from it in chain.events where it.optionsNextEventIndexes.Length != 2 select $"{place}, event {it.uniqueIndex}: optionsNextEventIndexes needs two entries",
        ];
    }
}
