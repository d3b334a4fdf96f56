/*
 * Hosts a battle outside the full game: it creates the stage and the asset library, registers the
 * services the scenes ask for, and is itself the battle's configuration and mission. The
 * constructor only prepares. Begin starts the Load routine, and Update has to be called every
 * frame for it to advance through the common scene and then the battle's. Get resolves from the
 * scene loaded last, so callers wait for IsReady before they use it.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>A battle with the real map and rules, and stubs for everything else.</summary>
public sealed class ViewedBattle : IBattleConfig, IBattleMissionInfo
{
    private readonly ServiceContainer _services = new();
    private readonly MapViewerOptions _options;
    private readonly AssetLibrary _assets;
    /// <summary>
    /// Null until the first scene has loaded, and replaced by the battle's scene when that arrives.
    /// </summary>
    private Scene? _scene;

    public ViewedBattle(MapViewerOptions options, Screen screen)
    {
        _options = options;
        var content = new ContentFolder(Folders.Content);
        Stage = new Stage(_services);
        // Turns an error reported by the guard into an exception, with the first one kept as its
        // cause.
        Stage.Guard.Failed += error => throw new InvalidOperationException("The battle failed", error);
        // All seven sources read from the same content folder. The library must exist before Bind,
        // which registers it.
        _assets = new AssetLibrary(
        [
            new SpriteArrays(content), new BakedMapAssets(content), new PixelPictureAssets(content), new TroopsUnitModelsAssets(content),
            new SceneryModelsAssets(content), new MapSignsAssets(content), new JsonAssets(content),
        ], blocksOnLoads: false);
        Bind(content, screen);
    }

    public Stage Stage { get; }
    public InputService Input { get; } = new();
    /// <summary>
    /// Set once, after both scenes are loaded and active; the window polls it before it shows the
    /// map or reads input.
    /// </summary>
    public bool IsReady { get; private set; }

    public string selectedScenarioId => _options.Scenario;
    public int userCountryId => _options.Country;
    public bool isDiplomacyActive => true;
    public int startBonusIndex => -1;
    public int uniquePassiveIndex => 0;
    public int userCountryLevel => 1;
    public int userCountryExperience => 0;
    public bool startTutorialCompleted => true;
    /// <summary>
    /// The mission's members live on this same object, so the configuration returns itself.
    /// </summary>
    public IBattleMissionInfo task => this;
    public int missionIndex => 0;
    public string mapName => "Europe";
    public DateTime startDate => new(1939, 9, 1);
    public string missionNameId { get; set; } = "";
    public ITaskInfo victoryGoal { get; } = new EndlessGoal();
    public ITaskInfo defeatGoal { get; } = new EndlessGoal();
    public int reward => 0;
    public IEnumerable<int> unlockableTasksIndexes => [];
    /// <summary>
    /// The largest int leaves the user's resources, and the income below, without a practical
    /// limit.
    /// </summary>
    public int maxUserResources => int.MaxValue;
    public int maxUserTurnIncome => int.MaxValue;

    /// <summary>
    /// Throws while no scene is loaded. Between the two loads it would resolve from the common
    /// scene, which is why IsReady matters and not just a scene being there.
    /// </summary>
    public T Get<T>() => _scene!.Services.Resolve<T>();

    /// <summary>
    /// Only starts the routine; the loading itself goes on during later calls of Update.
    /// </summary>
    public void Begin() => Stage.Routines.Start(Load());

    public void Update(float seconds)
    {
        // The input's frame begins before the stage runs, and the assets are updated before the
        // routines that may wait for them.
        Input.BeginFrame();
        _assets.Update(seconds);
        Stage.Update(seconds);
    }

    private IEnumerator Load()
    {
        var container = new AssetsContainer(_assets);
        // The list describes two scenes: the common one, which builds on nothing and gets its
        // services from BindCommon, and the battle's with the rules and picture layers combined.
        var scenes = new SceneLoader(Stage, () =>
        [
            new InstalledScene(ScenePaths.Common, buildsOn: null, [new Bindings(BindCommon)]),
            new BattleScene("Europe", container, BattleLayers.Rules | BattleLayers.Picture),
        ]);
        // The order counts: the common scene is loaded and active before the battle's load begins,
        // and the last one stays in _scene.
        foreach (var address in new[] { ScenePaths.Common, ScenePaths.Battle("Europe") })
        {
            var load = scenes.Load(address);
            yield return new Until(() => load.Scene != null);
            _scene = load.Scene;
            // Declared inside the loop, so each scene waits for its own callback; a shared flag
            // would still be true from the first scene.
            var isActive = false;
            _services.Resolve<IGameRegimeActivator>().ActivateRegime(new NoProgress(), 1, () => isActive = true);
            yield return new Until(() => isActive);
        }
        IsReady = true;
    }

    private void Bind(ContentFolder content, Screen screen)
    {
        var texts = new TextBook(content);
        // The language is chosen before the texts are handed to anybody.
        texts.SetLanguage(_options.Language);
        // Without a type argument an instance is registered under the type the compiler infers,
        // here Stage; the calls with one name the interface instead.
        _services.BindInstance(Stage);
        _services.BindInstance(_assets);
        _services.BindInstance(screen);
        _services.BindInstance(Input);
        _services.BindInstance(content);
        _services.BindInstance(texts);
        _services.BindInstance(new Store());
        _services.BindInstance<IAssetsContainer>(new AssetsContainer(_assets));
        // Hangs on the stage's root, so the stage must have been created before Bind runs.
        _services.BindInstance<IAsyncProcessor>(new Node(Stage.Root, "routines").Add<AsyncProcessor>());
        _services.Bind<IGameRegimeActivator, GameRegimeActivator>();
        _services.Bind<ISceneObjectsContainersRepository, SceneObjectsContainerRepository>();
        _services.Bind<IInterpreter, LocalizationInterpreter>();
        _services.Bind<IGameLanguage, GameLanguage>();
        // Both random sources get a constant instead of a value that differs between starts, which
        // helps when pictures of two runs are compared.
        _services.BindInstance<IRandom>(new EngineRandom(1));
        _services.BindInstance<ILookRandom>(new LookRandom(1));
        _services.BindInstance<IMusicPlayer>(new NoMusic());
        _services.BindInstance<IBattleConfig>(this);
        // The stubs fill in for interfaces whose real work the viewer does without, such as the
        // user interface and the cinema.
        _services.BindInstance(new Stub<IGuiEngine>().Object);
        _services.BindInstance(new Stub<IGuiWidgetLoader>().Object);
        _services.BindInstance(new Stub<ICinema>().Object);
        _services.BindInstance(new Stub<IDivisionsToLendSelector>().Object);
        _services.BindSelf<MovieClipsProvider>();
        _services.BindInstance<IUnitsSoundsPlayer>(new NoUnitsSoundsPlayer());
        _services.BindInstance(new Stub<IProvinceExplosionEffect>().Object);
        _services.BindInstance<IStartTutorial>(new NoStartTutorial());
    }

    /// <summary>
    /// Fills the container of the common scene when that scene is installed, and not the outer
    /// services that Bind fills.
    /// </summary>
    private static void BindCommon(ServiceContainer container)
    {
        container.BindInterfaces<GeneralGameConfig>(eager: true);
        container.Bind<IProvincesLocalizator, ProvincesLocalizator>(eager: true);
        container.BindInterfaces<CountriesRepository>(eager: true);
        container.Bind<IUnitsLocalizator, UnitsLocalizator>(eager: true);
        container.Bind<IPassiveAbilitiesLocalizator, PassiveAbilitiesLocalizator>();
        container.BindInterfaces<CountriesInfoRepository>(eager: true);
        container.Bind<IDevicePerformanceLevelProvider, DevicePerformanceLevelProvider>();
        container.Bind<IDecalsVisibilityStateProvider, DecalsVisibilityStateProvider>();
    }
}
