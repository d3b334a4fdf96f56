using MapRoom.Playback;

namespace MapRoom.Events;

public sealed class EventEffectsController(IBattleNotificationsQueue notificationsQueue)
    : BaseObject, IEventEffectsController, IBattleTurnStartAction
{
    private readonly List<IEventTimeController> _eventsTimeControllers = [];

    public event RepeatEventDelegate? OnRepeatEvent;

    public void AddActiveEvent(IEventTimeController eventTimeController)
    {
        _eventsTimeControllers.Add(eventTimeController);
        eventTimeController.OnFinished += OnEventFinished;
        eventTimeController.OnNotifyAboutDelayedEffect += NotifyAboutDelayedEffectActivation;
        eventTimeController.TryFinish();
    }

    /// <summary>From the last one, since a finished event leaves the list.</summary>
    public void Perform()
    {
        for (var i = _eventsTimeControllers.Count - 1; i >= 0; i--)
            _eventsTimeControllers[i].Perform();
    }

    public byte[] GetInternalState() => SavedState.Write(writer =>
    {
        writer.Write(_eventsTimeControllers.Count);
        foreach (var controller in _eventsTimeControllers)
            controller.DoCustomSaveTo(writer);
    });

    private void OnEventFinished(IEventTimeController eventTimeController, bool shouldRepeat)
    {
        eventTimeController.OnFinished -= OnEventFinished;
        eventTimeController.OnNotifyAboutDelayedEffect -= NotifyAboutDelayedEffectActivation;
        _eventsTimeControllers.Remove(eventTimeController);
        if (shouldRepeat)
            OnRepeatEvent?.Invoke(eventTimeController.eventInfo);
    }

    private void NotifyAboutDelayedEffectActivation(string headerId, string message) =>
        notificationsQueue.AddNotification(headerId, message, NotificationImportanceType.OnlyNotification, justRead: false, soundName: "");
}
