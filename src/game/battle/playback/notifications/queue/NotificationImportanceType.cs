namespace MapRoom.Playback;

/// <summary>Where a piece of news is shown. Saved battles hold the names.</summary>
public enum NotificationImportanceType
{
    BothOptions = 0,
    OnlyNotification = 1,
    OnlyNews = 2,
}
