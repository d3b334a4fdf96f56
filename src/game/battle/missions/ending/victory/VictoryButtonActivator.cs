namespace MapRoom.Missions;

/// <summary>A battle that was won before it was stored shows its victory button again.</summary>
public sealed class VictoryButtonActivator(IEndGameTracker endGameTracker, IVictoryController victoryController)
    : GameRegimeSyncActivationAction
{
    protected override void DoSyncActivation()
    {
        if (endGameTracker.userWonBattle)
            victoryController.ShowVictoryButton();
    }
}
