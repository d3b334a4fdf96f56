/*
 * Describes a battle scene built on the common one: it loads the map's data and zoom settings,
 * hangs the map on a new node, and lists the installers that supply the services.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>The battle's scene without what the map's picture does not need.</summary>
public sealed class ViewedBattleScene(IAssetsContainer assetsContainer) : SceneDefinition
{
    public override string Address => "battle";

    public override string BuildsOn => "common";

    public override IEnumerator Build(SceneBuild build)
    {
        // Both loads are requested before either is awaited, so neither has to wait for the other
        // to begin. Their results are read only after both yields.
        var mapData = assetsContainer.LoadAssetAsync<MapData>("map/europe/provinces");
        var zoomLevels = assetsContainer.LoadAssetAsync<MapZoomLevelsConfig>("configs/map/europe/zoom_levels");
        yield return mapData;
        yield return zoomLevels;
        // The configuration and map installers below receive this same map, so they work on one
        // object.
        var map = new Node(build.Root, "Europe").Add(new WorldMap("Europe", mapData.obj!));
        build.Installers.AddRange(
        [
            new MapConfigsInstaller(map, zoomLevels.obj!), new BonusesInstaller(), new BattleCreatorInstaller(), new BattleInstaller(),
            new DamageFactorsInstaller(), new CommandsInstaller(), new FatigueInstaller(), new DiplomacyInstaller(), new ResourcesInstaller(),
            new StatisticsInstaller(), new NotificationsInstaller(), new MapInstaller(map), new ViewInstaller(), new InputInstaller(),
            new Bindings(container =>
            {
                // Registered separately because no installer is listed for them here.
                container.BindSelf<SeaRoutesPassesUpdateHandler>(eager: true);
                container.BindSelf<BattleMapColorizer>(eager: true);
                container.BindSelf<MapViewCameraModeChangedEventsHandler>(eager: true);
            }),
        ]);
    }
}
