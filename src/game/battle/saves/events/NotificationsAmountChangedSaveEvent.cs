using MapRoom.Playback;

namespace MapRoom.Saves;

public sealed class NotificationsAmountChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public NotificationsAmountChangedSaveEvent(IBattleNotificationsQueue notificationsQueue) =>
        notificationsQueue.OnNotificationAmountUpdated += () => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
