namespace MapRoom.Saves;

/// <summary>
/// Tells the player that the stored battle cannot be continued, and starts it anew unless it was won. It comes before all other start
/// actions and never lets them run on what a failed restore has left.
/// </summary>
public sealed class DamagedBattleRestart(
    IGuiEngine guiEngine, IGame game, IAsyncProcessor asyncProcessor, IGameRegimeActivator activator, Stage stage,
    ServiceContainer services, IBattleProgressStorage storage)
    : GameRegimeStartAction<BattleRegimeStartActionsChain>
{
    public bool isNeeded { get; private set; }

    public override int priority => (int)BattleRegimeStartActionPriority.RestartDamagedBattle;

    public override bool asynchronous => isNeeded;

    /// <summary>No loader, activation or update of this scene runs any more.</summary>
    public void AbandonBattle()
    {
        isNeeded = true;
        activator.Abandon();
        stage.RemoveServices(services);
    }

    public override void Perform(GameRegimeStartActionCompletedDelegate? completedCallback)
    {
        if (isNeeded)
            asyncProcessor.StartRoutine(Restart());
    }

    private IEnumerator Restart()
    {
        yield return null; // the battle's controls open in this frame, and would cover the message
        var (message, regime) = storage.hasProgress
            ? ("battle/ID_SAVED_BATTLE_DAMAGED", RegimeIds.Battle)
            : ("battle/ID_WON_BATTLE_DAMAGED", RegimeIds.Meta);
        guiEngine.ShowMessageDialog(message, localizeMessage: true, () => game.LoadRegime(regime));
    }
}
