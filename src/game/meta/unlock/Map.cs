namespace MapRoom.Meta;

internal sealed class Map(MapSettings settings) : BaseObject, IMap
{
    private readonly OrderedDictionary<int, ICountryUnlockingInfo> _countries = [];

    public string mapName => settings.name;
    public bool isAvailable => settings.available;
    public IEnumerable<ICountryUnlockingInfo> allCountries => _countries.Values;

    public ICountryUnlockingInfo GetCountryBy(int name) => _countries.TryGetValue(name, out var country)
        ? country
        : throw new KeyNotFoundException($"The tree of {mapName} has no country {name}");

    public void Add(ICountryUnlockingInfo country) => _countries.Add(country.id, country);
}
