namespace MapRoom.BattleView;

/// <summary>Loads the map's graphics and builds its renderer behind the loading screen. Does nothing when headless.</summary>
public sealed class MapPictureLoader(WorldMap map, Screen screen, MapPictureServices services)
    : AsyncDataInitializer<IAssetsContainer>, IDisposable
{
    private readonly List<Action> _releases = [];
    private MapPicture? _picture;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        if (screen.Device is not { } device)
            yield break;
        var folder = $"map/{map.mapName.ToLowerInvariant()}/";
        var shapes = Load<MapShapes>(assetsContainer, folder + "shapes");
        var coast = Load<MapCoast>(assetsContainer, folder + "coast");
        var paper = Load<PixelPicture>(assetsContainer, folder + "paper");
        var light = Load<PixelPicture>(assetsContainer, folder + "light");
        var sea = Load<PixelPicture>(assetsContainer, folder + "sea");
        var woods = Load<PixelPicture>(assetsContainer, folder + "woods");
        var names = Load<ProvincesNamesLayout>(assetsContainer, folder + "names");
        var models = Load<SceneryModels>(assetsContainer, SceneryModelsAssets.Address);
        var decals = Load<DecalsLayoutParameters>(assetsContainer, $"configs/{folder}decals_layout");
        var signs = Load<MapSigns>(assetsContainer, MapSignsAssets.Address);
        foreach (var asset in new IEnumerator[] { shapes, coast, paper, light, sea, woods, names, models, decals, signs })
            yield return asset;
        var data = new MapPictureData(shapes.Demand(), coast.Demand(), paper.Demand(), light.Demand(), sea.Demand(), woods.Demand(),
            names.Demand(), models.Demand(),
            SceneryDecal.Read(decals.Demand(), models.Demand()), signs.Demand());
        _picture = new MapPicture(device, map, data, services);
        screen.Add(_picture);
        foreach (var release in _releases)
            release();
        _releases.Clear(); // each of them holds its asset
    }

    public void Dispose()
    {
        if (_picture == null)
            return;
        screen.Remove(_picture);
        _picture.Dispose();
    }

    private IAssetEntity<T> Load<T>(IAssetsContainer assetsContainer, string address) where T : class
    {
        var asset = assetsContainer.LoadAssetAsync<T>(address);
        _releases.Add(asset.Release);
        return asset;
    }
}
