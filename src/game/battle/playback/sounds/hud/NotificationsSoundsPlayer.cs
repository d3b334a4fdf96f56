namespace MapRoom.Playback;

public sealed class NotificationsSoundsPlayer : BaseObject
{
    public NotificationsSoundsPlayer(ISoundsPlayer soundsPlayer, INotificationsController popup)
    {
        popup.OnShown += firstNotification =>
        {
            if (firstNotification.soundName != "")
                soundsPlayer.PlaySound(firstNotification.soundName);
        };
        popup.OnNotificationSwitched += () => soundsPlayer.PlaySound("switch_notifications");
    }
}
