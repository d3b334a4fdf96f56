namespace MapRoom.Events;

public delegate void EventWithOptionsShown();

public delegate void EventWithOptionsClosed();

/// <summary>Puts a choice before the user and shows what came of it.</summary>
public interface IEventsWithOptionsController
{
    event EventWithOptionsShown OnShown;

    event EventWithOptionsShown OnOptionChosen;

    /// <summary>Calls back when the window with the result has closed.</summary>
    void Show(IEventInfo eventInfo, EventWithOptionsClosed? closedDelegate);
}
