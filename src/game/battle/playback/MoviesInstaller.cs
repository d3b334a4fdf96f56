using MapRoom.Hud;

namespace MapRoom.Playback;

/// <summary>The battle's playback. Producers receive events in binding order, and episodes play in binding order too.</summary>
public sealed class MoviesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<SkipMoviesClipPanel>(andSelf: true, eager: true);
        container.BindInterfaces<ProvinceExplosionEffect>(andSelf: true, eager: true);
        container.BindInterfaces<Attack2DEffects>(andSelf: true, eager: true);
        container.BindSelf<MapEffectsView>(eager: true);
        container.BindSelf<UserActivitiesPlayer>(eager: true);
        container.Bind<ICinemaCamera, CinemaCamera>(eager: true);
        container.BindInterfaces<PendingMovieClipsSequence>(eager: true);
        container.Bind<ICinema, Cinema>(eager: true);
        container.BindSelf<StillMap>(eager: true);
        container.BindSelf<MovieClipsProvider>(eager: true);
        container.Bind<IBattleCommandsAnimator, BattleCommandsAnimator>();
        container.BindInterfaces<PendingBattleCommandMovieClipProducer>(andSelf: true, eager: true);
        container.BindInterfaces<CancelBattleCommandMovieClipProduce>(eager: true);
        container.BindInterfaces<AttackDefendersMovieClipProducer>(andSelf: true, eager: true);
        container.BindInterfaces<PatrolMovieClipProducer>(andSelf: true, eager: true);
        BindEpisodes(container);
        container.BindInterfaces<BattleCommandMovieClipProducer>(eager: true);
        container.BindInterfaces<NewTurnStartedMovieProducer>(eager: true);
        container.BindInterfaces<HudCounterMovieClipProducer>(eager: true);
    }

    public static void BindEpisodes(ServiceContainer container)
    {
        container.Bind<IBattleCommandMovieEpisode, CombatPerformedBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, ClearArrowsBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, RetreatProvinceOwnerChangedBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, RetreatTroopsBattleCommandEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, FlyUnitsDeathCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, DeathBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, OccupyProvinceBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, RelocateTroopsBattleCommandEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, MakeWaterProvinceNeutralBattleCommandMovieEpisode>(eager: true);
        container.Bind<IBattleCommandMovieEpisode, FinalBattleCommandMovieEpisode>(eager: true);
    }
}
