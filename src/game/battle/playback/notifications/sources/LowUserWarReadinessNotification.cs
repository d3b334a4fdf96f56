namespace MapRoom.Playback;

/// <summary>Warns every turn anew while the readiness is low.</summary>
public sealed class LowUserWarReadinessNotification(IPlayer userPlayer) : GameplayNotification, IBattleTurnStartAction
{
    private float _maxReadinessLevel;

    public void Perform()
    {
        var readiness = (int)userPlayer.readiness;
        if (readiness <= _maxReadinessLevel)
            NotificationCreated(GameplayNotificationType.LowUserWarReadiness, readiness);
    }

    protected override void DoCustomInitialization(IGameplayNotificationsCreator gameplayNotificationsCreator)
    {
        var level = gameplayNotificationsCreator.GetAdditionalParametersFor(GameplayNotificationType.LowUserWarReadiness);
        _maxReadinessLevel = float.Parse(level, CultureInfo.InvariantCulture);
    }
}
