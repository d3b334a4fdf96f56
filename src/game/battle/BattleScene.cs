namespace MapRoom.World;

/// <summary>The scene of a battle on one map.</summary>
public sealed class BattleScene(string mapName, IAssetsContainer assetsContainer) : SceneDefinition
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
        var map = new Node(build.Root, mapName).Add(new WorldMap(mapName, mapData.obj!));
        build.Installers.AddRange(Installers(map, zoomLevels.obj!));
        mapData.Release();
        zoomLevels.Release();
    }

    /// <summary>
    /// One list, because its order decides three others: what loads first, what happens first at the start of a turn, and
    /// how saved battles are laid out. The scenario comes before anything reads provinces; what needs the restored battle
    /// comes last.
    /// </summary>
    private static IEnumerable<IInstaller> Installers(WorldMap map, MapZoomLevelsConfig zoomLevels) =>
    [
        new MapConfigsInstaller(map, zoomLevels),
        new BonusesInstaller(),
        new BattleCreatorInstaller(),
        new BattleInstaller(),
        new CommandsInstaller(),
        new DamageFactorsInstaller(),
        new FatigueInstaller(),
        new AiInstaller(),
        new ResourcesInstaller(),
        new StatisticsInstaller(),
        new DiplomacyInstaller(),
        new MissionsInstaller(),
        new NotificationsInstaller(),
        new StartBonusInstaller(),
        new StartActionsInstaller(),
        new SavesInstaller(),
        new MoviesInstaller(),
        new SoundsInstaller(),
        new MapInstaller(map),
        new ViewInstaller(),
        new InputInstaller(),
        new BattleHudInstaller(),
        new PostLoadingInstaller(),
    ];
}
