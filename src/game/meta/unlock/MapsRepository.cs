using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class MapsRepository(IAssetsContainer assetsContainer, IProfile profile, IPurchaser purchaser) : AsyncDataInitializer, IMapsRepository
{
    private readonly OrderedDictionary<string, Map> _maps = [];

    public IEnumerable<IMap> allMaps => _maps.Values;

    public override IEnumerator LoadData()
    {
        var maps = assetsContainer.LoadAssetAsync<MapsParameters>("configs/maps");
        yield return maps;
        foreach (var settings in maps.Demand().maps)
            AddMap(settings);
        var tree = assetsContainer.LoadAssetAsync<CountriesTreeConfig>("configs/countries_tree");
        yield return tree;
        foreach (var settings in tree.Demand().countries)
            _maps[settings.map].Add(new CountryUnlockingInfo(settings));
        foreach (var settings in tree.Demand().countries)
            Block(settings);
    }

    public IMap GetMap(string map) => _maps[map];

    public bool IsMapUnlocked(string mapName) => profile.IsMapUnlocked(mapName);

    public void UnlockMap(string mapName) => profile.SetMapUnlocked(mapName);

    public void TryUnlockCountry(string mapName, int countryId, CountryUnlockedDelegate? callback)
    {
        if (!purchaser.TryBuyWithInfluencePoints(GetCountry(mapName, countryId).price, false))
            return;
        profile.SetCountryUnlocked(countryId);
        callback?.Invoke(true);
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

    private void AddMap(MapSettings settings)
    {
        _maps.Add(settings.name, new Map(settings));
        if (settings.unlockedByDefault)
            UnlockMap(settings.name);
    }

    /// <summary>A country without blockers is a root of its map's tree and free from the start.</summary>
    private void Block(CountryUnlockSettings settings)
    {
        var country = GetCountry(settings.map, settings.id);
        foreach (var blocker in settings.blockingCountries ?? [])
            country.AddBlockingCountry(GetCountry(settings.map, blocker));
        if (!country.blockingCountries.Any())
            profile.SetCountryUnlockedInRegion(settings.id, settings.map);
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
