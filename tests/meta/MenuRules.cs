using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

/// <summary>The menu rules over a campaign defined by the test. There are no windows, and questions are answered automatically.</summary>
public sealed class MenuRules
{
    private readonly ServiceContainer _services = new();
    private readonly Stage _stage;
    private readonly AssetLibrary _library;

    public MenuRules()
    {
        _library = new AssetLibrary([Assets], blocksOnLoads: true);
        _stage = new Stage(_services);
        Profile = new UserProfile(new LocalDisk(new Store()));
        _services.BindInstance<IAssetsContainer>(new AssetsContainer(_library));
        _services.BindInstance<IAsyncProcessor>(new Node(_stage.Root, "routines").Add<AsyncProcessor>());
        _services.BindInstance<IGameRegimeActivator>(new GameRegimeActivator(_services.Resolve<IAsyncProcessor>()));
        _services.BindInstance<IProfile>(Profile);
        _services.BindInstance<IGuiEngine>(Dialogs);
        _services.BindInstance<IInterpreter>(new KeysAsTexts());
        _services.BindInstance(new Stub<IUnitsLocalizator>().With(nameof(IUnitsLocalizator.GetNameOfUnitsType), "units").Object);
        _services.BindInstance(new Stub<ITaskParser>().With(nameof(ITaskParser.ParseTask), new Stub<ITaskInfo>().Object).Object);
        _services.BindInstance(new Stub<ICountriesRepository>().Do(nameof(ICountriesRepository.GetCountryBy), Country).Object);
        _services.Bind<IMissionsRepository, MissionsRepository>();
        new MetaInstaller().Install(_services);
        Assets["configs/maps"] = new MapsParameters([new MapSettings("Europe", unlockedByDefault: true, available: true),
            new MapSettings("Asia", unlockedByDefault: false, available: true),
            new MapSettings("Moon", unlockedByDefault: false, available: false)]);
        foreach (var atlas in new[] { "scenario_icons", "start_bonuses", "units_icons" })
            Assets["graphics/atlas/" + atlas] = Array.Empty<Sprite>();
    }

    public MemoryAssets Assets { get; } = new();

    public UserProfile Profile { get; }

    public Dialogs Dialogs { get; } = new();

    public T Get<T>() => _services.Resolve<T>();

    /// <summary>The service with its data loaded.</summary>
    public T Load<T>()
    {
        var service = Get<T>();
        var isLoaded = false;
        Get<IGameRegimeActivator>().ActivateRegime(new NoProgress(), 1, () => isLoaded = true);
        for (var i = 0; i < 50 && !isLoaded; i++)
        {
            _library.Update(0);
            _stage.Update(0.01f);
        }
        Assert.True(isLoaded, "the data does not load");
        return service;
    }

    private static ICountry Country(int id) =>
        new Stub<ICountry>().With(nameof(ICountry.id), id).With(nameof(ICountry.localizedName), $"country {id}").Object;
}
