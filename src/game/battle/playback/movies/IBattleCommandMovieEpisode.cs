using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>One step in showing a performed set of commands. The order of the bindings is the order of the steps.</summary>
public interface IBattleCommandMovieEpisode
{
    /// <summary>Takes from the battle now what its clips will show later.</summary>
    IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult);
}
