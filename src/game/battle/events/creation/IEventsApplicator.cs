namespace MapRoom.Events;

public delegate void EventApplied(IEventInfo eventInfo, int optionNumber);

public interface IEventsApplicator
{
    /// <summary>Only for the user's events: their effects have started, their news is not yet written.</summary>
    event EventApplied OnEventApplied;

    /// <summary>Returns the text that tells what came of it.</summary>
    string ApplyUserEvent(IEventInfo eventInfo, int optionNumber);

    /// <summary>Computer players take the first option, and nobody is told.</summary>
    void ApplyBotEvent(IEventInfo eventInfo);
}
