namespace MapRoom.World;

/// <summary>Publishes the map's data. The first installer of a battle: the scenario is applied before anything reads provinces.</summary>
public sealed class MapConfigsInstaller(WorldMap map, MapZoomLevelsConfig mapZoomLevelsConfig) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInstance<IWorldMap>(map);
        container.BindInterfaces<MapScenarioConfig>(eager: true);
        container.BindInstance(map.generalConfig);
        container.BindInstance(map.rectsConfig);
        container.BindInstance(map.heightMatrix);
        container.BindInstance(map.touchGrid);
        container.BindInstance(map.segmentsConfig);
        container.BindInstance(map.neighboursConfig);
        container.BindInstance<IMapZoomLevelsConfig>(mapZoomLevelsConfig);
        container.BindInstance(map.provincesConfig);
    }
}
