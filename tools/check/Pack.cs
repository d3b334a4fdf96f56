using MapRoom.Engine.Graphics;
using MapRoom.Engine.Sounds;
using MapRoom.Meta;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>The content to be checked, each asset read once.</summary>
public sealed class Pack
{
    private readonly Dictionary<(string, Type), object> _assets = [];
    private readonly SpriteArrays _atlases;
    private readonly Lazy<IReadOnlyDictionary<string, BakedMap>> _maps;
    private readonly Lazy<IReadOnlyList<Scenario>> _scenarios;
    private readonly Lazy<IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>>> _texts;
    private readonly Lazy<IReadOnlyList<Goal>> _goals;

    public Pack(string folder)
    {
        Files = new ContentFolder(folder);
        _atlases = new SpriteArrays(Files);
        _maps = new(() => Files.List("map/", "/provinces.bin").ToDictionary(address => address["map/".Length..], ReadMap));
        _scenarios = new(() => [.. ReadScenarios()]);
        _goals = new(() => [.. Goal.FindAll(this)]);
        _texts = new(() => Files.List("texts/", ".json").GroupBy(address => address.Split('/')[1]).ToDictionary(language => language.Key, ReadTexts));
    }

    public ContentFolder Files { get; }

    /// <summary>Every map with its baked data, by the map's name in lower case.</summary>
    public IReadOnlyDictionary<string, BakedMap> Maps => _maps.Value;

    /// <summary>Scenarios whose map exists; a question of its own reports the others.</summary>
    public IReadOnlyList<Scenario> Scenarios => _scenarios.Value;

    /// <summary>The texts of each language by their terms.</summary>
    public IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> Texts => _texts.Value;

    /// <summary>The goals of all missions and special tasks.</summary>
    public IReadOnlyList<Goal> Goals => _goals.Value;

    public T Get<T>(string address) => (T)Get(address, typeof(T));

    /// <summary>Bad content is an error that names file and field.</summary>
    public object Get(string address, Type type)
    {
        if (!_assets.TryGetValue((address, type), out var asset))
            _assets[(address, type)] = asset = Json.Read(Files.Get(address, ".json"), address, type);
        return asset;
    }

    /// <summary>The names of all sprites of an atlas.</summary>
    public IEnumerable<string> Sprites(string atlas) => ReadAtlas(atlas).Select(sprite => sprite.name);

    public Sprite[] ReadAtlas(string atlas) =>
        _atlases.Read(atlas, typeof(Sprite[])) as Sprite[] ?? throw Unknown.Name("atlas", atlas, Files.List("graphics/atlas/", ".json"));

    public IEnumerable<string> Sounds(string bank) => Get<SoundBank>($"audio/sounds/groups/{bank}").groups.Select(group => group.group);

    private BakedMap ReadMap(string folder) =>
        new($"{folder}/provinces.bin", (MapData)new BakedMapAssets(Files).Read($"{folder}/provinces", typeof(MapData))!);

    private IEnumerable<Scenario> ReadScenarios() =>
        from scenario in Get<ScenariosConfig>("configs/scenarios").scenarios
        where Maps.ContainsKey(scenario.map.ToLowerInvariant())
        let missions = Get<MissionsConfig>("configs/tasks").scenarios.FirstOrDefault(missions => missions.scenarioId == scenario.scenarioId)
        select new Scenario(scenario, Maps[scenario.map.ToLowerInvariant()], Get<ScenarioMapParameters>(Scenario.AddressOf(scenario.scenarioId)), missions?.countries ?? []);

    private IReadOnlyDictionary<string, string> ReadTexts(IEnumerable<string> addresses) =>
        addresses.SelectMany(Get<Dictionary<string, string>>).ToDictionary();
}
