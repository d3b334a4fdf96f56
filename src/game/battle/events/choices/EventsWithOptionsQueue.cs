namespace MapRoom.Events;

public sealed class EventsWithOptionsQueue(IEventRestorer eventRestorer) : BaseObject, IEventsWithOptionsQueue, IBattleProgressChunk
{
    private const int MinBytesOfEvent = 5 * sizeof(int);

    private readonly List<IEventInfo> _pendingEvents = [];

    public int eventsCount => _pendingEvents.Count;

    public string progressChunkId => "events_with_options";

    public void AddEvent(IEventInfo eventInfo) => _pendingEvents.Add(eventInfo);

    public IEventInfo GetEventAt(int index) => _pendingEvents[index];

    public bool IsWaiting(IEventInfo eventInfo) => _pendingEvents.Contains(eventInfo);

    public void SetEventShown(IEventInfo eventInfo) => _pendingEvents.Remove(eventInfo);

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_pendingEvents.Count);
        foreach (var eventInfo in _pendingEvents)
            eventInfo.DoCustomSaveTo(writer, onlySubjects: false);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _pendingEvents.Clear();
        for (var left = reader.ReadCount(MinBytesOfEvent); left > 0; left--)
        {
            var eventInfo = eventRestorer.RestoreEventFrom(reader, IEventRestorer.NoOption, effectsIndexes: null);
            eventInfo.DoCustomRestoreFrom(reader);
            _pendingEvents.Add(eventInfo);
        }
    }
}
