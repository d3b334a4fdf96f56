namespace MapRoom.Saves;

/// <summary>Listens only once the battle runs.</summary>
public sealed class NewTurnStartedSaveEvent(IBattle battle) : GameRegimeSyncActivationAction, IBattleProgressSaveEvent
{
    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    protected override void DoSyncActivation() => battle.OnNewTurnStarted += () => OnRaised?.Invoke();
}
