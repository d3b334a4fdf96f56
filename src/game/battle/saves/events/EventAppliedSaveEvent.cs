using MapRoom.Events;

namespace MapRoom.Saves;

public sealed class EventAppliedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public EventAppliedSaveEvent(IEventsApplicator eventsApplicator) =>
        eventsApplicator.OnEventApplied += (_, _) => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
