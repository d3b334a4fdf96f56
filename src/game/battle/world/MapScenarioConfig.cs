namespace MapRoom.World;

/// <summary>Loads the battle's scenario and applies it to the map.</summary>
public sealed class MapScenarioConfig : AsyncDataInitializer<IAssetsContainer, IWorldMap, IBattleConfig>, IMapScenarioConfig, IDisposable
{
    private IAssetEntity<ScenarioMapParameters>? _configAsset;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IWorldMap worldMap, IBattleConfig battleConfig)
    {
        var scenario = battleConfig.selectedScenarioId.ToLowerInvariant();
        _configAsset = assetsContainer.LoadAssetAsync<ScenarioMapParameters>($"configs/scenario_{scenario}");
        yield return _configAsset;
        worldMap.SetScenarioParameters(_configAsset.obj);
    }

    public void Dispose() => _configAsset?.Release();
}
