namespace MapRoom.Playback;

/// <summary>Returns whether the news was significant enough to be reported.</summary>
public delegate bool GameplayNotificationCreated(IGameplayNotificationParameters notificationParameters);

public interface IGameplayNotification
{
    event GameplayNotificationCreated OnNotificationCreated;
}
