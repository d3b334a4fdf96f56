namespace MapRoom.Events;

public interface ICommonEventsRepository
{
    /// <summary>An unknown id is an error of the content.</summary>
    IEventCommonInfo GetEventInfo(string eventId);
}
