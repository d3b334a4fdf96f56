namespace MapRoom.World;

/// <summary>Loads the battle's scenario and applies it to the map.</summary>
public sealed class MapScenarioConfig : AsyncDataInitializer<IAssetsContainer, IWorldMap, IBattleConfig>, IMapScenarioConfig
{
    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IWorldMap worldMap, IBattleConfig battleConfig)
    {
        var scenario = battleConfig.selectedScenarioId.ToLowerInvariant();
        var configAsset = assetsContainer.LoadAssetAsync<ScenarioMapParameters>($"configs/scenario_{scenario}");
        yield return configAsset;
        worldMap.SetScenarioParameters(configAsset.obj);
    }
}
