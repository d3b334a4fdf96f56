namespace MapRoom.ContentCheck;

/// <summary>One scenario with its map and what it says of the map's provinces.</summary>
public sealed class Scenario
{
    public const int Neutral = 0, Ocean = 1, Guerrilla = 100;

    private readonly Dictionary<int, ProvincePropertiesSettings> _provinces;

    public Scenario(ScenarioParameters parameters, BakedMap map, ScenarioMapParameters settings, CountryMissionsParameters[] missions)
    {
        Parameters = parameters;
        Map = map;
        Missions = missions;
        Provinces = settings.provincesProperties;
        SeaRoutes = settings.seaRoutes;
        _provinces = Provinces.DistinctBy(province => province.provinceId).ToDictionary(province => province.provinceId);
        Playable = Array.ConvertAll(missions, country => country.countryId);
        var owners = Provinces.Where(province => map.Land.Contains(province.provinceId)).Select(province => province.initialCountryId);
        Players = [.. owners.Distinct().Where(country => country is not Neutral and not Ocean).Order()];
    }

    public string Id => Parameters.scenarioId;

    /// <summary>The scenario's part of the addresses of its files.</summary>
    public string Key => Id.ToLowerInvariant();

    /// <summary>Where its provinces are described.</summary>
    public string Address => $"configs/scenario_{Key}";
    public ScenarioParameters Parameters { get; }
    public BakedMap Map { get; }
    public ProvincePropertiesSettings[] Provinces { get; }
    public SeaRouteSettings[] SeaRoutes { get; }
    public CountryMissionsParameters[] Missions { get; }

    /// <summary>The countries that the user may lead.</summary>
    public int[] Playable { get; }

    /// <summary>All countries that own land at the start, led by the user or by computers.</summary>
    public int[] Players { get; }

    /// <summary>Null when the scenario omits the province.</summary>
    public ProvincePropertiesSettings? Get(int provinceId) => _provinces.GetValueOrDefault(provinceId);

    /// <summary>Whether it is a sea where no other country's fleet lies at the start.</summary>
    public bool IsSeaOpenTo(int country, int province)
    {
        var owner = Get(province)?.initialCountryId ?? Neutral;
        return Map.Seas.Contains(province) && (owner is Neutral or Ocean || owner == country);
    }
}
