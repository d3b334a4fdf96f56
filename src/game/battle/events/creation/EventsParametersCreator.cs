namespace MapRoom.Events;

public sealed class EventsParametersCreator(ICommonEventsRepository eventsRepository, IEventsCreator eventsCreator, IRandom random)
    : BaseObject, IEventsParametersCreator
{
    /// <summary>Wrong content costs the one event, not the turn.</summary>
    public bool CreateEvent(string eventId, int eventIndex, bool canBeRepeated, int countryId)
    {
        try
        {
            var info = eventsRepository.GetEventInfo(eventId);
            var repeat = canBeRepeated ? random.Between(info.minRepeat, info.maxRepeat + 1) : 0;
            return eventsCreator.CreateEvent(info, eventIndex, repeat, countryId);
        }
        catch (InvalidDataException error)
        {
            Log.Error($"event '{eventId}' is left out", error);
            return false;
        }
    }
}
