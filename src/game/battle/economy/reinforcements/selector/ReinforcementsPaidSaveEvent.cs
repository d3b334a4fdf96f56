namespace MapRoom.Economy;

/// <summary>
/// A free purchase leaves the user's resources as they are. The selector is resolved late, because the HUD's controls stand in the
/// order in which their owners were created, and save events come before them all.
/// </summary>
public sealed class ReinforcementsPaidSaveEvent(ServiceContainer services) : GameRegimeSyncActivationAction, IBattleProgressSaveEvent
{
    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    protected override void DoSyncActivation() =>
        services.Resolve<IReinforcementsSelector>().OnReinforcementsPaid += (_, _) => OnRaised?.Invoke();
}
