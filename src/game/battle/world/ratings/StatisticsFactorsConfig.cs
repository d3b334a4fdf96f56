namespace MapRoom.World;

public sealed class StatisticsFactorsConfig : AsyncDataInitializer<IAssetsContainer>, IStatisticsFactorsConfig
{
    private StatisticsFactorsSettings _factors = new(militaryPowerFactor: 0, availableResourcesFactor: 0, countryIncomeFactor: 0,
        scienceLevelFactor: 0, provincesTotalFactor: 0);

    public float militaryPowerFactor => _factors.militaryPowerFactor;

    public float availableResourcesFactor => _factors.availableResourcesFactor;

    public float countryIncomeFactor => _factors.countryIncomeFactor;

    public float scienceLevelFactor => _factors.scienceLevelFactor;

    public float provincesTotalFactor => _factors.provincesTotalFactor;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var config = assetsContainer.LoadAssetAsync<StatisticsFactorsSettings>("configs/statistics_factors");
        yield return config;
        _factors = config.Demand();
    }
}
