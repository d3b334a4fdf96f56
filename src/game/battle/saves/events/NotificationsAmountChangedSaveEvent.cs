using MapRoom.Playback;

namespace MapRoom.Saves;

public sealed class NotificationsAmountChangedSaveEvent(IBattleNotificationsQueue queue)
    : BattleProgressSaveEvent(save => queue.OnNotificationAmountUpdated += save.Invoke);
