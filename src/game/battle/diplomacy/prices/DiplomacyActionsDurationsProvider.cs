namespace MapRoom.Diplomacy;

public sealed class DiplomacyActionsDurationsProvider(IRandom random)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IDiplomacyActionsDurationsProvider
{
    private ScenarioDiplomacyActionsDurationsParameters _durations = new(
        scenarioId: "", minTruce: 5, maxTruce: 10, blockTruce: 5, blockPeace: 5, blockAlly: 5, minDivisionsLend: 2, maxDivisionsLend: 12);

    public int minTruce => _durations.minTruce;

    public int maxTruce => _durations.maxTruce;

    public int minDivisionsLend => _durations.minDivisionsLend;

    public int maxDivisionsLend => _durations.maxDivisionsLend;

    public int GetBlockDurationFor(CountriesRelations relations) => relations switch
    {
        CountriesRelations.Truce => _durations.blockTruce,
        CountriesRelations.Neutral => _durations.blockPeace,
        CountriesRelations.Ally => _durations.blockAlly,
        _ => throw new KeyNotFoundException($"There is no offer of the relation {relations} that could be blocked."),
    };

    public int GetRandomTruceDuration() => random.Between(minTruce, maxTruce + 1);

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<DiplomacyActionsDurationsConfig>("configs/diplomacy_actions_durations");
        yield return config;
        _durations = Array.Find(config.Demand().diplomacyDurationsParameters, entry => entry.scenarioId == battleConfig.selectedScenarioId)
            ?? _durations;
    }
}
