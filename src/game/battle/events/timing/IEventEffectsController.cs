namespace MapRoom.Events;

public delegate void RepeatEventDelegate(IEventInfo eventInfo);

/// <summary>All events whose effects still wait or run.</summary>
public interface IEventEffectsController
{
    /// <summary>The effects of an event that comes again have all ended.</summary>
    event RepeatEventDelegate OnRepeatEvent;

    void AddActiveEvent(IEventTimeController eventTimeController);

    byte[] GetInternalState();
}
