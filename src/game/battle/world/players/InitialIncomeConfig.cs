namespace MapRoom.World;

public sealed class InitialIncomeConfig : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IInitialIncomeConfig
{
    private InitialIncomeSettings[] _incomeSettings = [];

    public int GetInitialIncomeBy(int countryId) =>
        Array.Find(_incomeSettings, settings => settings.countryId == countryId)?.initialIncomeResources ?? 0;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<MissionsInitialIncomeParameters>("configs/initial_income");
        yield return config;
        _incomeSettings = Array.Find(config.Demand().scenarios, scenario =>
            scenario.missionId.Equals(battleConfig.selectedScenarioId, StringComparison.OrdinalIgnoreCase))?.missionIncome ?? [];
    }
}
