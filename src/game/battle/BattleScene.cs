using MapRoom.BattleView;

namespace MapRoom.World;

/// <summary>The scene of a battle on one map.</summary>
public sealed class BattleScene(string mapName, IAssetsContainer assetsContainer, BattleLayers layers = BattleLayers.All) : SceneDefinition
{
    /// <summary>Where objects made in play find their place.</summary>
    private static readonly string[] ObjectContainers = ["map/3d", "map/3d/arrows", "map/3d/effects", "map/2d/land/countries"];

    private readonly string _mapId = mapName.ToLowerInvariant();

    public override string Address => ScenePaths.Battle(mapName);

    public override string BuildsOn => ScenePaths.Common;

    public override IEnumerator Build(SceneBuild build)
    {
        var mapData = assetsContainer.LoadAssetAsync<MapData>($"map/{_mapId}/provinces");
        var zoomLevels = assetsContainer.LoadAssetAsync<MapZoomLevelsConfig>($"configs/map/{_mapId}/zoom_levels");
        yield return mapData;
        yield return zoomLevels;
        build.Progress = 0.5f;
        foreach (var key in ObjectContainers)
            new Node(build.Root, key).Add(new SceneObjectsContainer(key));
        var map = new Node(build.Root, mapName).Add(new WorldMap(mapName, mapData.Demand()));
        build.Installers.Add(new SceneScopeInstaller(build.Root));
        build.Installers.AddRange(BattleInstallers.Of(layers, map, zoomLevels.Demand()));
        mapData.Release();
        zoomLevels.Release();
    }
}
