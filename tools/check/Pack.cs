namespace MapRoom.ContentCheck;

/// <summary>The content to be checked, each asset read once.</summary>
public sealed class Pack
{
    private readonly Dictionary<(string, Type), object> _assets = [];
    private readonly SpriteArrays _atlases;
    private readonly Lazy<IReadOnlyDictionary<string, BakedMap>> _maps;
    private readonly Lazy<IReadOnlyList<Scenario>> _scenarios;
    private readonly Lazy<IReadOnlyList<Goal>> _goals;
    private readonly Lazy<IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>>> _texts;
    private readonly Lazy<HashSet<string>> _terms;

    public Pack(string folder)
    {
        Files = new ContentFolder(folder);
        _atlases = new SpriteArrays(Files);
        _maps = new(() => Files.List("map/", "/provinces.bin").ToDictionary(address => address["map/".Length..], ReadMap));
        _scenarios = new(() => [.. Get<ScenariosConfig>("configs/scenarios").scenarios.Where(HasMap).Select(ReadScenario)]);
        _goals = new(() => [.. GoalFinder.Find(this)]);
        _texts = new(() => Files.List("texts/", ".json").GroupBy(LanguageOf).ToDictionary(language => language.Key, ReadTexts));
        _terms = new(() => [.. Texts.Values.SelectMany(texts => texts.Keys)]);
    }

    public ContentFolder Files { get; }

    /// <summary>Every map with its baked data, by the map's name in lower case.</summary>
    public IReadOnlyDictionary<string, BakedMap> Maps => _maps.Value;

    /// <summary>Scenarios whose map exists; a check of its own reports the others.</summary>
    public IReadOnlyList<Scenario> Scenarios => _scenarios.Value;
    public string[] ScenarioIds => [.. Scenarios.Select(scenario => scenario.Id)];

    /// <summary>The goals of all missions and special tasks.</summary>
    public IReadOnlyList<Goal> Goals => _goals.Value;

    /// <summary>The texts of each language by their terms.</summary>
    public IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> Texts => _texts.Value;
    public HashSet<string> Terms => _terms.Value;

    public T Get<T>(string address) => (T)Get(address, typeof(T));

    /// <summary>Bad content is an error that names file and field.</summary>
    public object Get(string address, Type type)
    {
        if (!_assets.TryGetValue((address, type), out var asset))
            _assets[(address, type)] = asset = Json.Read(Files.Get(address, ".json"), address, type);
        return asset;
    }

    /// <summary>The names of all sprites of an atlas.</summary>
    public HashSet<string> Sprites(string atlas) => [.. ReadAtlas(atlas).Select(sprite => sprite.name)];

    public Sprite[] ReadAtlas(string atlas) =>
        _atlases.Read(atlas, typeof(Sprite[])) as Sprite[] ?? throw Unknown.Name("atlas", atlas, Files.List("graphics/atlas/", ".json"));

    /// <summary>The names of the sounds in "battle" or "meta".</summary>
    public HashSet<string> Sounds(string bank) => [.. Get<SoundBank>($"audio/sounds/groups/{bank}").groups.Select(group => group.group)];

    private BakedMap ReadMap(string folder) => new((MapData)new BakedMapAssets(Files).Read($"{folder}/provinces", typeof(MapData))!);

    private bool HasMap(ScenarioParameters scenario) => Maps.ContainsKey(scenario.map.ToLowerInvariant());

    private Scenario ReadScenario(ScenarioParameters scenario)
    {
        var provinces = Get<ScenarioMapParameters>($"configs/scenario_{scenario.scenarioId.ToLowerInvariant()}");
        var missions = Array.Find(Get<MissionsConfig>("configs/tasks").scenarios, missions => missions.scenarioId == scenario.scenarioId);
        return new Scenario(scenario, Maps[scenario.map.ToLowerInvariant()], provinces, missions?.countries ?? []);
    }

    private static string LanguageOf(string address) => address.Split('/')[1];

    private IReadOnlyDictionary<string, string> ReadTexts(IEnumerable<string> addresses) =>
        addresses.SelectMany(Get<Dictionary<string, string>>).ToDictionary();
}
