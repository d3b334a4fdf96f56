using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>The sign and the noise of the fight.</summary>
public sealed class CombatPerformedBattleCommandMovieEpisode(IAttack2DEffects attack2DEffects, ISoundsPlayer soundsPlayer)
    : BaseObject, IBattleCommandMovieEpisode
{
    public IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult) =>
        executionResult.combat is { } combat
        ? [new CombatPerformedMovieClip(combat.aggressorMainUnitType, executionResult.commandDestinationProvince, attack2DEffects,
            soundsPlayer)]
        : [];
}
