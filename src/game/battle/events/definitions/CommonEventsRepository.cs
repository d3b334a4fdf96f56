namespace MapRoom.Events;

public sealed class CommonEventsRepository : AsyncDataInitializer<IAssetsContainer>, ICommonEventsRepository
{
    private const string Address = "configs/events_info";

    private readonly Dictionary<string, IEventCommonInfo> _eventsInfo = [];

    public IEventCommonInfo GetEventInfo(string eventId) =>
        _eventsInfo.GetValueOrDefault(eventId) ?? throw new InvalidDataException($"{Address} has no event '{eventId}'");

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var config = assetsContainer.LoadAssetAsync<EventsConfig>(Address);
        yield return config;
        foreach (var parameters in config.Demand().events)
            if (!_eventsInfo.TryAdd(parameters.id, new EventCommonInfo(parameters)))
                throw new InvalidDataException($"{Address} has the event '{parameters.id}' twice; give one of them another id");
    }
}
