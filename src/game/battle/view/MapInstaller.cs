using MapRoom.Hud;

namespace MapRoom.BattleView;

/// <summary>
/// The map itself: its pieces, camera, colours, lines and overlays. The order decides who hears of changes and of the zoom
/// first.
/// </summary>
public sealed class MapInstaller(WorldMap map) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInstance(map);
        container.BindSelf<Camera>();
        container.BindInterfaces<WaterSurface>(andSelf: true, eager: true);
        container.BindInterfaces<MapTerrain>(andSelf: true, eager: true);
        container.BindInterfaces<MapLookFade>(andSelf: true, eager: true);
        container.BindSelf<ShownGround>();
        container.BindSelf<PointedProvince>();
        container.Bind<IUserCommandsHandler, UserCommandsHandler>(eager: true);
        container.Bind<IMapViewCameraZoomRoutine, MapViewCameraZoomRoutine>(eager: true);
        container.Bind<IMapViewCamera, MapViewCamera>(eager: true);
        container.BindInterfaces<MapInputHandler>(eager: true);
        container.BindInterfaces<MapFront>(andSelf: true, eager: true);
        container.BindInterfaces<ProvincesColorsRepository>(andSelf: true, eager: true);
        container.BindInterfaces<ProvincesMarks>(andSelf: true);
        BindLines(container);
        container.BindInterfaces<RangesRenderer>(andSelf: true, eager: true);
        container.BindInterfaces<TroopsTerrainHighlightRenderer>(andSelf: true, eager: true);
        container.BindInterfaces<ArrowsRenderer>(andSelf: true, eager: true);
        container.BindSelf<ReinforcementsTargetIcon>();
        container.BindSelf<MapView>(eager: true);
    }

    /// <summary>The scenario fills these lines through the world map, so it has to know them.</summary>
    private void BindLines(ServiceContainer container)
    {
        map.fortificationRenderer = new FortificationRenderer();
        map.portsRenderer = new PortsRenderer(map.generalConfig);
        map.provincesNamesRenderer = new ProvincesNamesRenderer();
        container.BindInstance(map.fortificationRenderer);
        container.BindInstance<IFortificationRenderer>(map.fortificationRenderer);
        container.BindInterfaces<ShadowedProvincesSegmentsRenderer>(andSelf: true);
        container.BindInstance(map.portsRenderer);
        container.BindInstance<IPortsRenderer>(map.portsRenderer);
        container.BindInstance<IMapViewChanger>(map.portsRenderer);
        container.BindInstance(map.provincesNamesRenderer);
    }
}
