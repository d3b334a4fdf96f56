/*
 * Fills the container with what the rules of a small battle ask for from outside. The dice,
 * windows and config come from the plan, so a test that keeps the plan can steer them, while the
 * stage, assets and dialogs are handed in by the caller.
 */
namespace MapRoom.Tests.Kit;

/// <summary>The services of a small battle: the real rules, and stubs for everything outside the battle.</summary>
public static class SmallBattleServices
{
    public static void Bind(ServiceContainer services, SmallBattlePlan plan, Stage stage, AssetLibrary assets, Dialogs dialogs)
    {
        services.BindInstance(stage);
        services.BindInstance<IAssetsContainer>(new AssetsContainer(assets));
        services.BindInstance<IAsyncProcessor>(new Node(stage.Root, "routines").Add<AsyncProcessor>());
        services.Bind<IGameRegimeActivator, GameRegimeActivator>();
        services.Bind<ISceneObjectsContainersRepository, SceneObjectsContainerRepository>();
        services.BindInstance<IInterpreter>(new KeysAsTexts());
        services.BindInstance<IRandom>(plan.Dice);
        // A separate instance, so that random draws for looks do not use up the rolls a test has
        // scripted in the plan's dice.
        services.BindInstance<ILookRandom>(new ScriptedRandom());
        services.BindInstance<IGuiEngine>(dialogs);
        services.BindInstance<IGuiWidgetLoader>(plan.Windows);
        services.BindInstance(new Stub<IDivisionsToLendSelector>().Object);
        services.BindInstance(new Stub<IBattleWorldView>().Object);
        services.BindInstance(new MovieClipsProvider(new Stub<ICinema>().Object));
        services.BindInstance<IMusicPlayer>(new NoMusic());
        services.BindInstance<IBattleConfig>(plan.Config);
        services.BindInstance<IStartTutorial>(new NoStartTutorial());
    }
}
