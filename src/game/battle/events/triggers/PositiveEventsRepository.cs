namespace MapRoom.Events;

/// <summary>Whichever country is helped, the events are those of the user's country.</summary>
public sealed class PositiveEventsRepository(
    IRandom random, IEventsParametersCreator eventsCreator, ICountriesRepository countriesRepository)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IPositiveEventsRepository
{
    /// <summary>After the first.</summary>
    private const int TRIES_TO_ACTIVATE_EVENT = 3;

    private readonly List<string> _positiveEvents = [];

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var chains = assetsContainer.LoadAssetAsync<EventsChainsConfig>("configs/events_chains");
        yield return chains;
        _positiveEvents.AddRange(chains.Demand().GetEventsFor(battleConfig).Where(it => it.isPositive).Select(it => it.id));
    }

    public void TryActivateRandomPositiveEvent(int mainCountryId)
    {
        var eventId = TryActivateEvent(mainCountryId);
        if (!Log.IsDetailed)
            return;
        var name = mainCountryId == EventSubject.User ? "user" : countriesRepository.GetCountryBy(mainCountryId)?.localizedName;
        Log.Line(eventId != null
            ? $"[DIPLOMACY] Positive event with is {eventId} was given for {name}."
            : $"[DIPLOMACY] Failed to give valid positive event for {name}.");
    }

    private string? TryActivateEvent(int mainCountryId)
    {
        List<string> untried = [.. _positiveEvents];
        for (var tries = 0; tries <= TRIES_TO_ACTIVATE_EVENT && untried.Count > 0; tries++)
        {
            var eventId = random.TakeOut(untried);
            if (eventsCreator.CreateEvent(eventId, EventInfo.NoIndex, canBeRepeated: true, mainCountryId))
                return eventId;
        }
        return null;
    }
}
