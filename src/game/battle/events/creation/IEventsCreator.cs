namespace MapRoom.Events;

public interface IEventsCreator
{
    /// <summary>A choice of the user is queued; everything else takes effect at once.</summary>
    bool CreateEvent(IEventCommonInfo eventCommonInfo, int eventIndex, int repeat, int countryId);
}
