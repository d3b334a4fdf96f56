/*
 * Brings up the run in two stages: Install binds the services, and Start, which resolves them,
 * must come after it. Start launches Run, which tracks the start, begins initializing the loading
 * controller and loads the splash beside it. Both paths end in TryStartGame, where the later one
 * unloads the splash, has the subclass create the game, and binds and starts it.
 */
namespace MapRoom.Framework;

/// <summary>Binds the services of the whole run, shows the splash and then starts the game.</summary>
public abstract class EntryPoint(Stage stage, int seed, bool hasSplash) : BaseInstaller
{
    private Scene? _splashScene;
    /// <summary>
    /// Already true when there is no splash, so that the initialization alone starts the game.
    /// </summary>
    private bool _splashCompleted = !hasSplash;
    private bool _loadingInitialized;

    protected virtual string splashSceneAddressablePath => ScenePaths.Splash;

    /// <summary>
    /// Start and the later steps resolve from the stage's root container, so the bindings of
    /// Install must be in it by then.
    /// </summary>
    protected ServiceContainer services => stage.RootServices;

    public override void Install(ServiceContainer container)
    {
        BindCoreEntities(container);
        BindSocialNetworkEntity(container);
        // Bound last, so a subclass's services load, run and are saved after the core ones.
        BindCustomEntities(container);
    }

    public virtual void Start()
    {
        // Focus is the reverse of pause: losing it reports true, regaining it false.
        services.Resolve<InputService>().FocusChanged += hasFocus => services.Resolve<IAnalyticsTracker>().OnPauseChanged(!hasFocus);
        stage.Routines.Start(Run());
    }

    protected abstract void BindCustomEntities(ServiceContainer container);

    protected abstract IGame CreateGame();

    protected virtual void BindSocialNetworkEntity(ServiceContainer container) =>
        container.Bind<IPlatformSocialNetwork, UnimplementedSocialNetwork>(eager: true);

    private void BindCoreEntities(ServiceContainer container)
    {
        container.Bind<IAssetsContainer, AssetsContainer>();
        container.Bind<IGameLanguage, GameLanguage>();
        // Both generators get the same seed but advance separately, so draws for looks leave the
        // sequence of the rules as it is.
        container.BindInstance<IRandom>(new EngineRandom(seed));
        container.BindInstance<ILookRandom>(new LookRandom(seed));
        container.Bind<IInterpreter, LocalizationInterpreter>();
        container.BindInstance(new Node(stage.Root, "analytics").Add(new Analytics()).CreateTracker());
        container.BindInstance<IAsyncProcessor>(new Node(stage.Root, "routines").Add<AsyncProcessor>());
        container.BindInstance<IGuiEngine>(new Node(stage.Root, "gui").Add<GuiEngine>());
        container.Bind<IGuiWidgetLoader, GuiWidgetLoader>(eager: true);
        container.Bind<IUrlOpener, UrlOpener>(eager: true);
        container.Bind<IGameExit, GameExit>(eager: true);
        container.Bind<IDeviceSleepLogic, DeviceSleepLogic>(eager: true);
        container.BindInterfaces<GameRegimeActivator>(andSelf: true, eager: true);
        container.Bind<ISceneObjectsContainersRepository, SceneObjectsContainerRepository>();
        container.BindInterfaces<LoadingController>(andSelf: true, eager: true);
        container.BindInterfaces<LoadingGuard>(andSelf: true, eager: true);
        container.BindInterfaces<SavingGuard>(eager: true);
        container.BindInterfaces<DisplayGuard>(eager: true);
        container.Bind<IMusicPlayer, MusicPlayer>(eager: true);
        container.Bind<ISoundsPlayer, SoundsPlayer>(eager: true);
    }

    private IEnumerator Run()
    {
        yield return EndOfFrame.Instance;
        services.Resolve<IAnalyticsTracker>().TrackEvent("game_started", args: null);
        // Started as a routine of its own and not waited for, so that the splash plays while the
        // loading is being initialized.
        stage.Routines.Start(InitializeLoading());
        if (hasSplash)
            services.Resolve<SceneLoader>().Load(splashSceneAddressablePath).Completed += ListenToSplash;
    }

    private IEnumerator InitializeLoading()
    {
        // The flag below may be set only after this has finished, since the game starts on the
        // strength of it.
        yield return services.Resolve<ILoadingController>().Initialize(services.Resolve<IGuiEngine>());
        _loadingInitialized = true;
        TryStartGame();
    }

    private void ListenToSplash(Scene scene)
    {
        _splashScene = scene;
        // Waits for the splash to report its end, not just for its scene to be loaded. The scene
        // must contain a SplashScreen, or First throws.
        scene.Root.GetAll<SplashScreen>().First().OnCompleted += () =>
        {
            _splashCompleted = true;
            TryStartGame();
        };
    }

    /// <summary>Whichever is ready second goes on.</summary>
    private void TryStartGame()
    {
        // If the splash ends first, _loadingInitialized is still false and this call returns; the
        // call after the initialization then finds both flags set and goes on. The reverse order
        // works the same way.
        if (!_splashCompleted || !_loadingInitialized)
            return;
        if (_splashScene != null)
            services.Resolve<SceneLoader>().Unload(_splashScene);
        var game = CreateGame();
        // Bound as IGame, the return type of CreateGame, whatever class the subclass made, and
        // before Start, so that the game can be resolved while it starts.
        services.BindInstance(game);
        game.Start();
    }
}
