namespace MapRoom.Tests.Kit;

/// <summary>The small map in place of a scene's world map; the sea routes are otherwise published by the map's view.</summary>
public sealed class SmallMapInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        var data = new SmallMap();
        var map = new WorldMap
        {
            mapName = "Small", generalConfig = data, provincesConfig = data, neighboursConfig = data, segmentsConfig = data,
            rectsConfig = data, touchGrid = data, heightMatrix = data,
        };
        new MapConfigsInstaller(map, new MapZoomLevelsConfig([], MapViewCameraZoomLevel.X1View3D)).Install(container);
        container.BindInstance<IPortsProvider>(map.portsProvider);
        container.BindInstance<ILockedSeaRoutesProvider>(map.lockedSeaRoutesProvider);
    }
}
