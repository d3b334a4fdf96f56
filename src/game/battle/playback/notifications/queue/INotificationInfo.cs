namespace MapRoom.Playback;

/// <summary>One piece of news.</summary>
public interface INotificationInfo
{
    /// <summary>The term of the title.</summary>
    string headerId { get; }

    /// <summary>Finished text; it may be empty or hold tags.</summary>
    string description { get; }

    int notificationTurnNumber { get; }

    int id { get; }

    NotificationImportanceType isImportant { get; }

    bool isRead { get; }

    /// <summary>The popup's sound; empty for none.</summary>
    string soundName { get; }
}
