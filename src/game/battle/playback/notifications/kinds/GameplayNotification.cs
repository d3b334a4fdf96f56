namespace MapRoom.Playback;

/// <summary>Base of the sources of news. What happens before the battle has loaded is not reported.</summary>
public abstract class GameplayNotification : AsyncDataInitializer<IGameplayNotificationsCreator>, IGameplayNotification
{
    /// <summary>The amount of a kind that counts nothing, and the minimum that every amount meets.</summary>
    public const int NotCounted = -1;

    public event GameplayNotificationCreated? OnNotificationCreated;

    public sealed override IEnumerator LoadData(IGameplayNotificationsCreator gameplayNotificationsCreator)
    {
        gameplayNotificationsCreator.RegisterGameplayNotification(this);
        DoCustomInitialization(gameplayNotificationsCreator);
        yield break;
    }

    /// <summary>Hook for sources that need the players or their notification settings.</summary>
    protected virtual void DoCustomInitialization(IGameplayNotificationsCreator gameplayNotificationsCreator)
    {
    }

    protected bool NotificationCreated(GameplayNotificationType notificationType, params object[] values) =>
        NotificationWithParticipantsCreated(notificationType, NotCounted, NotCounted, values);

    protected bool NotificationWithParticipantsCreated(
        GameplayNotificationType notificationType, int participantsAmount, int deathsAmount, params object[] values) =>
        OnNotificationCreated?.Invoke(new GameplayNotificationParameters(notificationType, participantsAmount, deathsAmount, values))
        ?? false;

    private sealed record GameplayNotificationParameters(
        GameplayNotificationType notificationType, int participantsAmount, int deathsAmount, IReadOnlyList<object> parameters)
        : IGameplayNotificationParameters;
}
