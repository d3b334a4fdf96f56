namespace MapRoom.Playback;

/// <summary>Both lists share their entries, so what is read in the popup is read in the list. Only the kept news are saved.</summary>
public sealed class BattleNotificationsQueue : BaseObject, IBattleNotificationsQueue, IBattleProgressChunk
{
    private const int KeptTurns = 5;

    private readonly IBattle _battle;
    private readonly List<NotificationInfo> _notificationsInfos = [];
    private readonly List<NotificationInfo> _importantNotifications = [];
    private int _nextNotificationId;

    public BattleNotificationsQueue(IBattle battle)
    {
        _battle = battle;
        battle.OnNewTurnStarted += AgeNotifications;
    }

    public event OnImportantNotificationAddedDelegate? OnImportantNotificationAdded;
    public event OnNotificationAmountUpdatedDelegate? OnNotificationAmountUpdated;

    public int newImportantNotificationsCount => _importantNotifications.Count;

    public int notReadNotificationsCount => _notificationsInfos.Count(static notification => !notification.isRead);

    public int notificationsMinTurn => Math.Max(1, _battle.turnNumber - KeptTurns + 1);

    public int notificationsMaxTurn => _battle.turnNumber;

    public string progressChunkId => "notifications";

    public INotificationInfo GetImportantNotificationAt(int index) => _importantNotifications[index];

    public IReadOnlyList<INotificationInfo> GetPendingNotifications() => _notificationsInfos;

    public void SetNotificationRead(int turnNumber, int notificationId)
    {
        if (_notificationsInfos.Find(kept => kept.notificationTurnNumber == turnNumber && kept.id == notificationId) is { } notification)
        {
            _importantNotifications.Remove(notification);
            MarkRead(notification);
        }
    }

    public void ClearImportantNotifications() => _importantNotifications.Clear();

    public void AddNotification(string headerId, string description, NotificationImportanceType importance, bool justRead, string soundName)
    {
        var isUserTurn = _battle.currentPlayer.controllerType == PlayerControllerType.Manual;
        var turnNumber = isUserTurn ? _battle.turnNumber : _battle.turnNumber + 1;
        Insert(new NotificationInfo(_nextNotificationId, headerId, description, turnNumber, importance, soundName) { isRead = justRead });
        OnNotificationAmountUpdated?.Invoke();
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_notificationsInfos.Count);
        foreach (var notification in _notificationsInfos)
            notification.WriteTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        for (var left = reader.ReadCount(NotificationInfo.LeastSavedBytes); left > 0; left--)
            Insert(NotificationInfo.ReadFrom(reader));
    }

    private void Insert(NotificationInfo notification)
    {
        _nextNotificationId = Math.Max(_nextNotificationId, notification.id + 1);
        if (notification.isImportant != NotificationImportanceType.OnlyNews)
            _notificationsInfos.Add(notification);
        if (notification.isRead || notification.isImportant == NotificationImportanceType.OnlyNotification)
            return;
        _importantNotifications.Add(notification);
        OnImportantNotificationAdded?.Invoke();
    }

    private void AgeNotifications()
    {
        _notificationsInfos.RemoveAll(notification => notification.notificationTurnNumber < notificationsMinTurn);
        foreach (var notification in _notificationsInfos)
            if (!notification.isRead && notification.notificationTurnNumber < _battle.turnNumber)
                MarkRead(notification);
    }

    private void MarkRead(NotificationInfo notification)
    {
        notification.isRead = true;
        OnNotificationAmountUpdated?.Invoke();
    }
}
