using MapRoom.Playback;

namespace MapRoom.Events;

public sealed class EventsApplicator(
    IEventEffectsInitializer eventEffectsInitializer, IInterpreter interpreter, IBattleNotificationsQueue notificationsQueue)
    : BaseObject, IEventsApplicator
{
    public event EventApplied? OnEventApplied;

    public string ApplyUserEvent(IEventInfo eventInfo, int optionNumber)
    {
        var effectsText = EffectWithTimeParameters.Describe(eventEffectsInitializer.CreateEffects(eventInfo, optionNumber));
        OnEventApplied?.Invoke(eventInfo, optionNumber);
        var result = $"{interpreter.Translate(eventInfo.GetResultId(optionNumber))}<br><br>{effectsText}";
        AddNews(eventInfo, result);
        return result;
    }

    public void ApplyBotEvent(IEventInfo eventInfo) => eventEffectsInitializer.CreateEffects(eventInfo, optionNumber: 0);

    /// <summary>The result of a choice is read at once, in the window that follows it.</summary>
    private void AddNews(IEventInfo eventInfo, string result) => notificationsQueue.AddNotification(
        eventInfo.headerId,
        result,
        eventInfo.isImportant ? NotificationImportanceType.BothOptions : NotificationImportanceType.OnlyNotification,
        justRead: eventInfo.isWithOptions,
        soundName: eventInfo.isImportant ? "event_without_choice" : "");
}
