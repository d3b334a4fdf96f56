namespace MapRoom.Playback;

public interface IGameplayNotificationsRepository
{
    /// <summary>A kind without settings is a fault of the content.</summary>
    IGameplayNotificationInfo GetInfoFor(GameplayNotificationType type);
}
