using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Performed commands need no arrows any more.</summary>
public sealed class ClearArrowsBattleCommandMovieEpisode(IArrowsRenderer arrowsRenderer) : BaseObject, IBattleCommandMovieEpisode
{
    public IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult) =>
        [new ClearArrowsMovieClip(arrowsRenderer, executionResult.commandDestinationProvince, executionResult.commandsSourceProvinces)];
}
