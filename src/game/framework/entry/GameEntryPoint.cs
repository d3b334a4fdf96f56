using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

public sealed class GameEntryPoint(Stage stage, int seed, string? language) : EntryPoint(stage, seed)
{
    private const string DefaultLanguage = "en";
    private const string MapsAddress = "configs/maps";
    private static readonly string[] UnfinishedLanguages = ["fr", "de", "es", "pt-BR", "ko"];

    public override void Start()
    {
        ChooseLanguage(Stage.RootServices.Resolve<TextBook>(), Stage.RootServices.Resolve<Store>(), Stage.RootServices.Resolve<IHost>());
        base.Start();
    }

    protected override void BindCustomEntities(ServiceContainer container)
    {
        BindProfile(container);
        BindRegimes(container);
        BindScenes(container);
    }

    protected override IGame CreateGame() => Stage.RootServices.Create<Game>();

    private static void BindProfile(ServiceContainer container)
    {
        container.Bind<IDeviceDisk, LocalDisk>();
        container.Bind<IProfile, UserProfile>();
        container.BindInterfaces<UserProgressFlushPolicy>(eager: true);
        container.BindInterfaces<BattleProgressStorage>();
    }

    private static void BindRegimes(ServiceContainer container)
    {
        container.Bind<IDataLoader, CommonDataLoader>();
        container.BindInterfaces<MetaRegimeStartActionsChain>(andSelf: true);
        container.Bind<IGameRegime, MetaGameRegime>();
        container.BindInterfaces<BattleRegimeStartActionsChain>(andSelf: true);
        container.Bind<IGameRegime, BattleGameRegime>();
        container.Bind<IStartTutorial, StartTutorial>();
        container.Bind<IDefaultGameRegimeSelector, DefaultGameRegimeSelector>();
        container.Bind<IGameRegimesProvider, GameRegimesProvider>();
    }

    private static void BindScenes(ServiceContainer container)
    {
        container.Bind<SceneDefinition, SplashScene>();
        container.Bind<SceneDefinition, CommonScene>();
        container.Bind<SceneDefinition, MetaScene>();
        var content = container.Resolve<ContentFolder>();
        foreach (var map in Json.Read<MapsParameters>(content.Get(MapsAddress, ".json"), MapsAddress).maps)
            if (map.available)
                container.BindInstance<SceneDefinition>(new BattleScene(map.name, container.Resolve<IAssetsContainer>()));
    }

    /// <summary>The language chosen last, else the system's, else English.</summary>
    private void ChooseLanguage(TextBook texts, Store store, IHost host)
    {
        foreach (var unfinished in UnfinishedLanguages)
            texts.Disable(unfinished);
        var wanted = language ?? store.Get(GameLanguage.LanguageKey, host.SystemLanguage);
        texts.SetLanguage(texts.Languages.Contains(wanted) ? wanted : DefaultLanguage);
    }
}
