/*
 * Subscribes to the commands queue on construction and registers one clip for each cancelled
 * command. The arrow is not touched here: it goes when the clip's Show runs, which keeps the
 * removal among the other clips.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Takes the arrows of cancelled commands away.</summary>
public sealed class CancelBattleCommandMovieClipProduce : MovieClipProducer
{
    private readonly IBattleCommandsAnimator _commandsAnimator;

    public CancelBattleCommandMovieClipProduce(IBattleCommandsQueue battleCommandsQueue, IBattleCommandsAnimator commandsAnimator)
    {
        _commandsAnimator = commandsAnimator;
        battleCommandsQueue.OnCommandCancelled += CommandCancelled;
    }

    private void CommandCancelled(IBattleCommand command) =>
        RegisterClip(new CancelBattleCommandMovieClip(command.sourceProvinceId, command.destinationProvinceId, _commandsAnimator));
}
