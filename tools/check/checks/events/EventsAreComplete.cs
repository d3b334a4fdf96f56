namespace MapRoom.ContentCheck;

/// <summary>Does each event have a text for every choice and result, and subjects that can be found?</summary>
public sealed class EventsAreComplete : IContentCheck
{
    private const string Address = "configs/events_info";

    public void Run(Pack pack, Faults faults)
    {
        var events = pack.Get<EventsConfig>(Address).events;
        faults.In(Address).Once("event", events.Select(it => it.id));
        foreach (var it in events)
            Check(it, faults.In(Address).At(it.id));
    }

    private static void Check(EventParameters it, Faults faults)
    {
        var options = it.isWithOptions ? 2 : 0;
        faults.Expect(it.optionsLocIds.Length == options, $"has {it.optionsLocIds.Length} optionsLocIds, expected {options}");
        faults.Expect(it.resultsLocIds.Length >= Math.Max(1, options), "has too few resultsLocIds, expected one for each choice");
        faults.Expect(it.minRepeat >= 0 && it.minRepeat <= it.maxRepeat, "minRepeat must be 0 or more and at most maxRepeat");
        faults.Expect(CanBeFound(it.subject1) && CanBeFound(it.subject2),
            "a subject never finds a country: minAmount must be -1 for all, or 1 or more");
    }

    private static bool CanBeFound(SubjectParameters subject) => subject.specificCountriesIds.Length > 0 || subject.minAmount is -1 or > 0;
}
