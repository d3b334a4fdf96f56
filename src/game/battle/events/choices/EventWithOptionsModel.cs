using MapRoom.Playback;

namespace MapRoom.Events;

public sealed class EventWithOptionsModel(IEventsWithOptionsQueue eventsWithOptionsQueue, IEventsApplicator eventsApplicator)
    : BaseObject, IEventWithOptionsModel
{
    private IEventInfo? _eventInfo;

    public void SetEventInfo(IEventInfo eventInfo) => _eventInfo = eventInfo;

    public INotificationUIInfo ApplyOption(int optionNumber)
    {
        var eventInfo = _eventInfo ?? throw new InvalidOperationException("An option is chosen before its event is set");
        eventsWithOptionsQueue.SetEventShown(eventInfo);
        return new NotificationUIInfo(eventInfo.headerId, eventsApplicator.ApplyUserEvent(eventInfo, optionNumber));
    }
}
