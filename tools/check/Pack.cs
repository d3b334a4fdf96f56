using MapRoom.Meta;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>The content to be checked, each asset read once.</summary>
public sealed class Pack(string folder)
{
    private readonly Dictionary<(string, Type), object> _assets = [];

    public ContentFolder Files { get; } = new(folder);

    /// <summary>Every map with its baked data, by the map's name in lower case.</summary>
    public IReadOnlyDictionary<string, BakedMap> Maps => _maps ??= Files.List("map/", "/provinces.bin").ToDictionary(
        folder => folder["map/".Length..],
        folder => new BakedMap($"{folder}/provinces.bin", (MapData)new BakedMapAssets(Files).Read($"{folder}/provinces", typeof(MapData))!));
    private IReadOnlyDictionary<string, BakedMap>? _maps;

    /// <summary>Scenarios whose map exists; another question reports the others.</summary>
    public IReadOnlyList<Scenario> Scenarios => _scenarios ??=
    [
        .. from scenario in Get<ScenariosConfig>("configs/scenarios").scenarios
           where Maps.ContainsKey(scenario.map.ToLowerInvariant())
           select new Scenario(scenario, Maps[scenario.map.ToLowerInvariant()], Get<ScenarioMapParameters>(Scenario.AddressOf(scenario.scenarioId))),
    ];
    private IReadOnlyList<Scenario>? _scenarios;

    public T Get<T>(string address) => (T)Get(address, typeof(T));

    /// <summary>Bad content is an error that names file and field.</summary>
    public object Get(string address, Type type)
    {
        if (!_assets.TryGetValue((address, type), out var asset))
            _assets[(address, type)] = asset = Json.Read(Files.Get(address, ".json"), address, type);
        return asset;
    }
}
