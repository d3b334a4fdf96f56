using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Makes one clip of each performed set of commands, out of all the episodes.</summary>
public sealed class BattleCommandMovieClipProducer(IReadOnlyList<IBattleCommandMovieEpisode> episodes, IBattle battle)
    : MovieClipProducer, IBattleCommandPerformedAction
{
    /// <summary>Gives the user time to see where another player's command happens.</summary>
    private const float DelayOfOthers = 3;

    public int priority => 1;

    public void Perform(IBattleCommandsExecutionResult commandResult)
    {
        var clips = new Queue<IMovieClip>(episodes.SelectMany(episode => episode.GetEpisodeMovieClip(commandResult)));
        var delay = battle.currentPlayer.controllerType == PlayerControllerType.Manual ? 0 : DelayOfOthers;
        RegisterClip(new BattleCommandResultsMovieClip(delay, clips, commandResult.commandDestinationProvince));
    }
}
