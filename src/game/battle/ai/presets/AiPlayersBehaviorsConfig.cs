namespace MapRoom.Ai;

public sealed class AiPlayersBehaviorsConfig : AsyncDataInitializer<IAssetsContainer>, IAiPlayersBehaviorsConfig
{
    private IAssetEntity<AiPlayersBehaviorsParameters>? _parameters;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        _parameters = assetsContainer.LoadAssetAsync<AiPlayersBehaviorsParameters>("configs/ai_behaviors");
        yield return _parameters;
    }

    public string GetPresetNameFor(int playerCountryId, string scenarioId) => _parameters?.obj?.scenarios
        .FirstOrDefault(scenario => scenario.scenarioId == scenarioId)?.countries
        .FirstOrDefault(country => country.countryId == playerCountryId)?.presetName ?? "";
}
