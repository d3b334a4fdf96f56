namespace MapRoom.Playback;

public sealed record NotificationUIInfo(string headerId, string description, string soundName = "") : INotificationUIInfo;
