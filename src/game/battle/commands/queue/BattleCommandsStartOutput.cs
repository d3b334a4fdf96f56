using MapRoom.Playback;

namespace MapRoom.Commands;

/// <summary>Shows the commands of a restored battle again.</summary>
public sealed class BattleCommandsStartOutput(
    PendingBattleCommandMovieClipProducer pendingCommandsProducer,
    AttackDefendersMovieClipProducer defendersProducer,
    PatrolMovieClipProducer patrolProducer) : GameRegimeSyncActivationAction
{
    protected override void DoSyncActivation()
    {
        pendingCommandsProducer.ShowPendingCommands();
        defendersProducer.ShowPendingCommands();
        patrolProducer.ShowPendingCommands();
    }
}
