/*
 * Registers a pending clip for each command that the queue announces, and on request for those
 * already in the queue. Both ways go through CommandAdded, so restored and new commands look the
 * same.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Makes the arrows of queued commands.</summary>
public sealed class PendingBattleCommandMovieClipProducer : MovieClipProducer
{
    private readonly IBattleCommandsAnimator _commandsAnimator;
    private readonly IBattleCommandsQueue _commandsQueue;
    private readonly IBattle _battle;

    public PendingBattleCommandMovieClipProducer(
        IBattleCommandsAnimator commandsAnimator, IBattleCommandsQueue commandsQueue, IBattle battle)
    {
        (_commandsAnimator, _commandsQueue, _battle) = (commandsAnimator, commandsQueue, battle);
        commandsQueue.OnCommandAdded += CommandAdded;
    }

    /// <summary>For the commands of a restored battle.</summary>
    public void ShowPendingCommands()
    {
        // Commands that were already announced through OnCommandAdded would get a second clip
        // here.
        foreach (var command in _commandsQueue.All())
            CommandAdded(command);
    }

    private void CommandAdded(IBattleCommand battleCommand)
    {
        // Decided once, when the command is added: true only for a non-relocation whose
        // destination has troops at that moment.
        var showShoot = battleCommand.type != BattleCommandType.Relocate
            && _battle.GetProvinceTroops(battleCommand.destinationProvinceId) is { empty: false };
        RegisterClip(new PendingBattleCommandMovieClip(battleCommand, _commandsAnimator, showShoot));
    }
}
