using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Provinces whose troops were wiped out, on both sides. Landing troops and an uprising have no province to fall in.</summary>
public sealed class DeathBattleCommandMovieEpisode(IBattleWorldView worldView, IAttack2DEffects attack2DEffects, ISoundsPlayer soundsPlayer)
    : BaseObject, IBattleCommandMovieEpisode
{
    public IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult)
    {
        if (executionResult.combat is not { victimProvinceResult: { } victim } combat)
            return [];
        var destroyed = combat.aggressorsProvincesResults.Append(victim)
            .Where(result => result is { troopsFullyDestroyed: true, provinceId: >= 0 }).ToArray();
        if (destroyed.Length == 0)
            return [];
        TroopsUnitType[] deadUnits =
            [.. destroyed.Where(result => result.killedAirTroops.Count > 0).Select(result => result.killedAirTroops[0])];
        return [new UnitsDeathMovieClip([.. destroyed.Select(result => result.provinceId)], deadUnits, worldView, attack2DEffects,
            soundsPlayer)];
    }
}
