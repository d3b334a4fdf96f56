namespace MapRoom.Playback;

/// <summary>"configs/gameplay_notifications".</summary>
public sealed record GameplayNotificationsConfig(NotificationParameters[] notifications);
