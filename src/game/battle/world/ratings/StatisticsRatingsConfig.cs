namespace MapRoom.World;

public sealed class StatisticsRatingsConfig : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IStatisticsRatingsConfig
{
    public float minRating { get; private set; }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<StatisticsRatingsSettings>("configs/statistics_ratings");
        yield return config;
        minRating = Array.Find(config.Demand().minRankSettings, settings =>
            settings.scenarioId.Equals(battleConfig.selectedScenarioId, StringComparison.OrdinalIgnoreCase))?.minRating ?? 0;
    }
}
