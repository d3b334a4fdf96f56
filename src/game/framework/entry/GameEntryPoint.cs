using MapRoom.Engine.Hosts;
using MapRoom.Hud;
using MapRoom.Meta;
using MapRoom.Profile;
using MapRoom.Saves;

namespace MapRoom.Framework;

public sealed class GameEntryPoint(Stage stage, GameOptions options, int seed) : EntryPoint(stage, seed, options.hasSplash)
{
    private const string DefaultLanguage = "en";
    private const string MapsAddress = "configs/maps";
    private static readonly string[] UnfinishedLanguages = ["fr", "de", "es", "pt-BR", "ko"];

    public override void Start()
    {
        ChooseLanguage(services.Resolve<TextBook>(), services.Resolve<IHost>());
        if (options.battle != null)
            Configure(options.battle);
        base.Start();
    }

    protected override void BindCustomEntities(ServiceContainer container)
    {
        BindProfile(container);
        BindRegimes(container);
        BindScenes(container);
    }

    protected override void BindSocialNetworkEntity(ServiceContainer container)
    {
        if (CloudFolder.FindRemembered(options.store) is not { } folder)
        {
            base.BindSocialNetworkEntity(container);
            return;
        }
        container.BindInstance(folder);
        container.Bind<IPlatformSocialNetwork, FolderSocialNetwork>(eager: true);
    }

    protected override IGame CreateGame() => services.Create<Game>();

    private static void BindProfile(ServiceContainer container)
    {
        container.Bind<IDeviceDisk, LocalDisk>();
        container.Bind<IProfile, UserProfile>();
        container.Bind<IProfileConflictResolver, ProfileConflictResolver>();
        container.Bind<IRemoteSavesProfileAdapter, RemoteSavesProfileAdapter>();
        container.Bind<IRemoteSaves, RemoteSaves>();
        container.BindInterfaces<UserProgressFlushPolicy>(eager: true);
        container.Bind<IContinueGameActionSelector, ContinueGameActionSelector>();
        container.Bind<IContinueReinstalledGameRequest, ContinueReinstalledGameRequest>();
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
        foreach (var map in Json.Read<MapsParameters>(content, MapsAddress).maps)
            if (map.available)
                container.BindInstance<SceneDefinition>(new BattleScene(map.name, container.Resolve<IAssetsContainer>()));
    }

    /// <summary>The language chosen last, else the system's, else English.</summary>
    private void ChooseLanguage(TextBook texts, IHost host)
    {
        foreach (var unfinished in UnfinishedLanguages)
            texts.Disable(unfinished);
        var wanted = options.language ?? options.store.Get(GameLanguage.LanguageKey, host.SystemLanguage);
        texts.SetLanguage(texts.Languages.Contains(wanted) ? wanted : DefaultLanguage);
    }

    private void Configure(BattleStart battle)
    {
        var scenario = BattleChoices.FindScenario(services.Resolve<ContentFolder>(), battle);
        services.Resolve<IProfile>().SetScenarioUnlocked(battle.scenarioId); // a locked scenario has no missions
        var storage = services.Resolve<IBattleProgressStorage>();
        storage.Clear();
        storage.SaveBattleConfig(scenario.map, battle.scenarioId, battle.countryId, battle.missionIndex, battle.bonusIndex);
    }
}
