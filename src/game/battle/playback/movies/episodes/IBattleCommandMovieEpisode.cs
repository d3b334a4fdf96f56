using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>One step in showing a performed set of commands. The order of the bindings is the order of the steps.</summary>
public interface IBattleCommandMovieEpisode
{
    /// <summary>Captures the battle's current state for the clips to show later.</summary>
    IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult);
}
