namespace MapRoom.Playback;

public delegate void OnImportantNotificationAddedDelegate();
public delegate void OnNotificationAmountUpdatedDelegate();

/// <summary>The battle's news: those of the last five turns for the list, and the important ones that wait for the popup.</summary>
public interface IBattleNotificationsQueue
{
    event OnImportantNotificationAddedDelegate OnImportantNotificationAdded;

    /// <summary>The kept news or their read marks have changed.</summary>
    event OnNotificationAmountUpdatedDelegate OnNotificationAmountUpdated;

    int newImportantNotificationsCount { get; }

    int notReadNotificationsCount { get; }

    INotificationInfo GetImportantNotificationAt(int index);

    int notificationsMinTurn { get; }

    int notificationsMaxTurn { get; }

    /// <summary>A live view of the kept news, oldest first.</summary>
    IReadOnlyList<INotificationInfo> GetPendingNotifications();

    /// <summary>They no longer wait for the popup either. News that are not kept are ignored.</summary>
    void SetNotificationRead(int turnNumber, int notificationId);

    void ClearImportantNotifications();

    /// <summary>What happens in a computer player's turn belongs to the user's next one. Read news never reach the popup.</summary>
    void AddNotification(string headerId, string description, NotificationImportanceType importance, bool justRead, string soundName);
}
