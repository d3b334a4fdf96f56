namespace MapRoom.World;

public sealed class StatisticsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IPlayersRatingCounter, PlayersRatingCounter>(eager: true);
        container.Bind<IPlayersScienceLevelCounter, PlayersScienceLevelCounter>(eager: true);
        container.Bind<IPlayersRankCounter, PlayersRankCounter>(eager: true);
        container.Bind<IStatisticsFactorsConfig, StatisticsFactorsConfig>();
        container.Bind<IStatisticsRatingsConfig, StatisticsRatingsConfig>();
    }
}
