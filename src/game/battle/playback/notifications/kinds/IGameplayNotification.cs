namespace MapRoom.Playback;

/// <summary>Answers whether the news was great enough to be told.</summary>
public delegate bool GameplayNotificationCreated(IGameplayNotificationParameters notificationParameters);

public interface IGameplayNotification
{
    event GameplayNotificationCreated OnNotificationCreated;
}
