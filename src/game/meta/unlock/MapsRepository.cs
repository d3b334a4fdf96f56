using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class MapsRepository(IAssetsContainer assetsContainer, IProfile profile, IPurchaser purchaser)
    : AsyncDataInitializer, IMapsRepository, IDisposable
{
    private readonly OrderedDictionary<string, Map> _maps = [];
    private MapSettings[] _mapSettings = [];
    private CountryUnlockSettings[] _countrySettings = [];

    public IEnumerable<IMap> allMaps => _maps.Values;

    public override IEnumerator LoadData()
    {
        var maps = assetsContainer.LoadAssetAsync<MapsParameters>("configs/maps");
        yield return maps;
        var tree = assetsContainer.LoadAssetAsync<CountriesTreeConfig>("configs/countries_tree");
        yield return tree;
        _mapSettings = maps.Demand().maps;
        _countrySettings = tree.Demand().countries;
        BuildTrees();
        UnlockDefaults();
        profile.OnReinitialized += UnlockDefaults;
    }

    public void Dispose() => profile.OnReinitialized -= UnlockDefaults;

    public IMap GetMap(string map) => _maps[map];

    public bool IsMapUnlocked(string mapName) => profile.IsMapUnlocked(mapName);

    public void UnlockMap(string mapName) => profile.SetMapUnlocked(mapName);

    public void TryUnlockCountry(string mapName, int countryId, CountryUnlockedDelegate? callback)
    {
        if (!purchaser.TryBuyWithInfluencePoints(GetCountry(mapName, countryId).price, enqueuePurchase: false))
            return;
        profile.SetCountryUnlocked(countryId);
        callback?.Invoke(success: true);
    }

    public TreeElementState GetCountryState(string mapName, int countryId)
    {
        var country = GetCountry(mapName, countryId);
        if (IsUnlocked(country))
            return TreeElementState.Unlocked;
        var isNext = country.blockingCountries.All(blocker => IsUnlocked(blocker) && blocker.blockingCountries.All(IsUnlocked));
        return isNext ? TreeElementState.Unlockable : TreeElementState.Locked;
    }

    public IReadOnlyList<int> GetAllBlockingCountries(string mapName, int countryId)
    {
        var blocking = new List<int>();
        CollectBlocking(GetCountry(mapName, countryId), blocking, [countryId]);
        return blocking;
    }

    private void BuildTrees()
    {
        foreach (var settings in _mapSettings)
            _maps.Add(settings.name, new Map(settings));
        foreach (var settings in _countrySettings)
            _maps[settings.map].Add(new CountryUnlockingInfo(settings));
        foreach (var settings in _countrySettings)
            foreach (var blocker in settings.blockingCountries ?? [])
                GetCountry(settings.map, settings.id).AddBlockingCountry(GetCountry(settings.map, blocker));
    }

    /// <summary>The roots of the trees are free from the start. A profile from the cloud may never have seen the menus.</summary>
    private void UnlockDefaults()
    {
        foreach (var map in _mapSettings.Where(map => map.unlockedByDefault))
            UnlockMap(map.name);
        foreach (var root in _countrySettings.Where(country => country.blockingCountries is null or []))
            profile.SetCountryUnlockedInRegion(root.id, root.map);
    }

    private ICountryUnlockingInfo GetCountry(string mapName, int countryId) => _maps[mapName].GetCountryBy(countryId);

    private bool IsUnlocked(ICountryUnlockingInfo country) =>
        profile.IsCountryUnlocked(country.id) || profile.IsCountryUnlockedInRegion(country.id, country.map);

    /// <summary>Depth-first; the path guards against cycles.</summary>
    private void CollectBlocking(ICountryUnlockingInfo country, List<int> blocking, HashSet<int> path)
    {
        foreach (var blocker in country.blockingCountries)
        {
            var state = GetCountryState(blocker.map, blocker.id);
            if (state == TreeElementState.Unlocked || !path.Add(blocker.id))
                continue;
            blocking.Add(blocker.id);
            if (state == TreeElementState.Locked)
                CollectBlocking(blocker, blocking, path);
            path.Remove(blocker.id);
        }
    }
}
