namespace MapRoom.Playback;

/// <summary>Turns what the sources report into news in the player's language.</summary>
public interface IGameplayNotificationsCreator
{
    string GetAdditionalParametersFor(GameplayNotificationType notificationType);

    void RegisterGameplayNotification(IGameplayNotification notification);
}
