/*
 * Checks that event ids are unique, then tests each event by itself for its texts, its repeat
 * range and its two subjects. One event can yield several faults, since no rule stops the ones
 * after it.
 */
using MapRoom.Events;

namespace MapRoom.ContentCheck;

/// <summary>Does each event have a text for every choice and result, and turns in order?</summary>
public sealed class EventsAreComplete : IQuestion
{
    private const string File = "configs/events_info.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var events = pack.Get<EventsConfig>("configs/events_info").events;
        return Find.Repeated("the event", events.Select(it => it.id), File).Concat(events.SelectMany(FindFaults));
    }

    private static IEnumerable<string> FindFaults(EventParameters it)
    {
        if (it.optionsLocIds.Length != (it.isWithOptions ? 2 : 0))
            yield return $"{File}: {it.id} has {it.optionsLocIds.Length} optionsLocIds, expected {(it.isWithOptions ? 2 : 0)}";
        // This is a lower limit, while the number of optionsLocIds must match exactly.
        if (it.resultsLocIds.Length < (it.isWithOptions ? 2 : 1))
            yield return $"{File}: {it.id} has too few resultsLocIds, expected one for each choice";
        if (it.minRepeat < 0 || it.minRepeat > it.maxRepeat)
            yield return $"{File}: {it.id} repeats after {it.minRepeat} to {it.maxRepeat} turns, expected 0 or more in rising order";
        // The pattern reads as (not -1) and (below 1): 0 and -2 are faults, -1 and 1 pass. Listed
        // countries make the amount irrelevant here.
        foreach (var subject in new[] { it.subject1, it.subject2 })
            if (subject.specificCountriesIds.Length == 0 && subject.minAmount is not -1 and < 1)
                yield return $"{File}: {it.id} has a subject that never finds a country: minAmount must be -1 for all, or 1 or more";
    }
}
