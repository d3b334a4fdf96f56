namespace MapRoom.Playback;

/// <summary>One piece of news.</summary>
public interface INotificationInfo
{
    /// <summary>The localization term of the title.</summary>
    string headerId { get; }

    /// <summary>Already localized; may be empty or contain tags.</summary>
    string description { get; }

    int notificationTurnNumber { get; }

    int id { get; }

    NotificationImportanceType isImportant { get; }

    bool isRead { get; }

    /// <summary>The popup's sound; empty for none.</summary>
    string soundName { get; }
}
