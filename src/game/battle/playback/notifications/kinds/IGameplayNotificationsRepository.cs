namespace MapRoom.Playback;

public interface IGameplayNotificationsRepository
{
    /// <summary>Missing settings are a content error.</summary>
    IGameplayNotificationInfo GetInfoFor(GameplayNotificationType type);
}
