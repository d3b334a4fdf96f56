namespace MapRoom.Tests.Kit;

/// <summary>The small map in place of a scene's world map; the sea routes are otherwise published by the map's view.</summary>
public sealed class SmallMapInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        var map = new WorldMap("Small", SmallMap.Create());
        new MapConfigsInstaller(map, new MapZoomLevelsConfig([], MapViewCameraZoomLevel.X1View3D)).Install(container);
        container.BindInstance<IPortsProvider>(map.portsProvider);
        container.BindInstance<ILockedSeaRoutesProvider>(map.lockedSeaRoutesProvider);
    }
}
