using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>The attackers' aircraft that were shot down.</summary>
public sealed class FlyUnitsDeathCommandMovieEpisode(IBattleWorldView worldView, IAttack2DEffects attack2DEffects)
    : BaseObject, IBattleCommandMovieEpisode
{
    public IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult) =>
    [
        .. (executionResult.combat?.aggressorsProvincesResults ?? [])
            .Where(result => result.killedAirTroops is { Count: > 0 })
            .Select(result => new FlyUnitDeathMovieClip(result.provinceId, result.killedAirTroops, worldView, attack2DEffects)),
    ];
}
