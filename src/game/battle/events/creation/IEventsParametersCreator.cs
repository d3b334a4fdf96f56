namespace MapRoom.Events;

public interface IEventsParametersCreator
{
    /// <summary>False when the event does not fit the battle as it stands; nothing has happened then.</summary>
    bool CreateEvent(string eventId, int eventIndex, bool canBeRepeated, int countryId);
}
