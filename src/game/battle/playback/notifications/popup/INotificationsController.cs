namespace MapRoom.Playback;

public delegate void NotificationsWidgetShown(INotificationUIInfo firstNotification);
public delegate void NotificationSwitched();
public delegate void UserReadNotification(int index);
public delegate void NotificationsWidgetClosed();

/// <summary>The popup that shows news page by page. Events and requests show their results in it too.</summary>
public interface INotificationsController
{
    event NotificationsWidgetShown OnShown;

    event NotificationSwitched OnNotificationSwitched;

    /// <summary>The list must not be empty. The read callback is called for every page shown.</summary>
    void Show(IReadOnlyList<INotificationUIInfo> notificationsInfo, UserReadNotification? readNotification,
        NotificationsWidgetClosed? closedCallback);
}
