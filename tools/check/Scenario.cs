using MapRoom.Meta;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>One scenario with its map and what it says of the map's provinces.</summary>
public sealed class Scenario(ScenarioParameters parameters, BakedMap map, ScenarioMapParameters provinces, CountryMissionsParameters[] missions)
{
    public const int Neutral = 0, Ocean = 1, Guerrilla = 100;

    public string Id => parameters.scenarioId;
    public ScenarioParameters Parameters => parameters;
    public BakedMap Map => map;
    public ProvincePropertiesSettings[] Provinces => provinces.provincesProperties;
    public SeaRouteSettings[] SeaRoutes => provinces.seaRoutes;

    /// <summary>The countries that the user may lead, with their missions.</summary>
    public CountryMissionsParameters[] Missions => missions;
    public int[] Playable { get; } = Array.ConvertAll(missions, country => country.countryId);

    /// <summary>All countries that own land at the start, led by the user or by computers.</summary>
    public int[] Players { get; } =
    [
        .. provinces.provincesProperties.Where(province => map.Has(province.provinceId) && !map.IsSea(province.provinceId))
            .Select(province => province.initialCountryId).Distinct().Where(country => country is not Neutral and not Ocean).Order(),
    ];

    /// <summary>Where its provinces are described.</summary>
    public string Place => $"{AddressOf(Id)}.json";

    public ProvincePropertiesSettings? Get(int provinceId) => _byId.GetValueOrDefault(provinceId);
    private readonly Dictionary<int, ProvincePropertiesSettings> _byId = provinces.provincesProperties.DistinctBy(province => province.provinceId).ToDictionary(province => province.provinceId);

    public static string AddressOf(string id) => $"configs/scenario_{id.ToLowerInvariant()}";
}
