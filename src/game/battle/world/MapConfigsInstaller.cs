using MapRoom.BattleView;

namespace MapRoom.World;

/// <summary>Publishes the map's data. The first installer of a battle: the scenario is applied before anything reads provinces.</summary>
public sealed class MapConfigsInstaller(WorldMap map, MapZoomLevelsConfig mapZoomLevelsConfig) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInstance<IWorldMap>(map);
        container.BindInterfaces<MapScenarioConfig>(eager: true);
        container.BindInstance<IMapGeneralConfig>(map.data.general);
        container.BindInstance<IProvincesRectsConfig>(map.data.rects);
        container.BindInstance<IProvincesTouchGrid>(map.data.touchGrid);
        container.BindInstance<IProvincesSegmentsConfig>(map.data.segments);
        container.BindInstance<IProvincesNeighboursConfig>(map.data.neighbours);
        container.BindInstance<IMapZoomLevelsConfig>(mapZoomLevelsConfig);
        container.BindInstance<IProvincesPropertiesConfig>(map.data.provinces);
        container.BindInstance<ILockedSeaRoutesProvider>(map.lockedSeaRoutesProvider);
        container.BindInstance<IPortsProvider>(map.portsProvider);
    }
}
