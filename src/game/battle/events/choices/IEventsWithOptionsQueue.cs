namespace MapRoom.Events;

/// <summary>The events that wait for the user's choice, the oldest first.</summary>
public interface IEventsWithOptionsQueue
{
    int eventsCount { get; }

    void AddEvent(IEventInfo eventInfo);

    IEventInfo GetEventAt(int index);

    bool IsWaiting(IEventInfo eventInfo);

    /// <summary>It is answered and waits no longer.</summary>
    void SetEventShown(IEventInfo eventInfo);
}
