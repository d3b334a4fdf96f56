namespace MapRoom.Events;

/// <summary>Brings an event back, once, some turns after its effects have ended.</summary>
public sealed class EventsRepeatQueue : BaseObject, IBattleTurnStartAction, IBattleProgressChunk
{
    private const int MinBytesOfEntry = sizeof(byte) + (2 * sizeof(int));

    private readonly List<EventToRepeat> _repeatedEvents = [];
    private readonly IEventsParametersCreator _eventsParametersCreator;

    public EventsRepeatQueue(IEventsParametersCreator eventsParametersCreator, IEventEffectsController effectsController)
    {
        _eventsParametersCreator = eventsParametersCreator;
        effectsController.OnRepeatEvent += AddEvent;
    }

    public string progressChunkId => "repeat_events";

    public void Perform()
    {
        for (var i = _repeatedEvents.Count - 1; i >= 0; i--)
        {
            var entry = _repeatedEvents[i];
            if (entry.turnsLeft-- > 0)
                continue;
            _repeatedEvents.RemoveAt(i);
            _eventsParametersCreator.CreateEvent(entry.eventId, EventInfo.NoIndex, canBeRepeated: false, entry.countryId);
        }
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_repeatedEvents.Count);
        foreach (var entry in _repeatedEvents)
        {
            writer.Write(entry.eventId);
            writer.Write(entry.countryId);
            writer.Write(entry.turnsLeft);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _repeatedEvents.Clear();
        for (var left = reader.ReadCount(MinBytesOfEntry); left > 0; left--)
            _repeatedEvents.Add(new EventToRepeat(reader.ReadString(), countryId: reader.ReadInt32(), turnsLeft: reader.ReadInt32()));
    }

    private void AddEvent(IEventInfo eventInfo) =>
        _repeatedEvents.Add(new EventToRepeat(eventInfo.id, eventInfo.mainCountryId, turnsLeft: eventInfo.repeat));
}
