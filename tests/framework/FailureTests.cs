using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

/// <summary>A component that throws is logged, and everything else keeps running.</summary>
[Collection("Screens")]
public sealed class FailureTests
{
    [Fact]
    public void A_turn_starts_though_an_action_and_a_listener_throw()
    {
        var later = new Stub<IBattleTurnStartAction>();
        var plan = new SmallBattlePlan { MayFail = true };
        plan.Installers.Add(new Bindings(container =>
        {
            container.Bind<IBattleTurnStartAction, BrokenAction>();
            container.BindInstance(later.Object);
        }));
        using var battle = plan.Begin();
        battle.Battle.OnNewTurnStarted += () => throw new InvalidOperationException("listener");

        battle.EndTurn();
        battle.EndTurn();

        Assert.Equal((3, 2, 4), (battle.Battle.turnNumber, later.Calls.Count, battle.Errors.Count));
        Assert.StartsWith(nameof(BrokenAction), battle.Errors[0], StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(nameof(IAiTask.AddConfig))]
    [InlineData(nameof(IAiTask.ExecutionConditionSatisfiedFor))]
    public void A_computer_player_skips_a_task_that_throws_before_it_begins(string method)
    {
        using var battle = new SmallBattlePlan { MayFail = true }.Begin();
        var presets = new Stub<IAiBehaviorPresetsConfig>()
            .With<IReadOnlyList<TaskExecutionConfig>>(nameof(IAiBehaviorPresetsConfig.GetTasksOrder), [new(nameof(BrokenTask), "")]);
        var controller = new AiController(battle.Battle, new AiMemory(), new AiTasksRepository(presets.Object, [new BrokenTask(method)]),
            new Stub<IUnitsRelocationOrder>().Object, new Stub<IAiBattleCommandsExecutor>().Object);
        battle.Reds.FinishMoves();

        for (var frame = 0; frame < 10; frame++)
            controller.Update(0);

        Assert.Equal(2, battle.Battle.turnNumber);
        Assert.Contains(battle.Errors, error => error.Contains(nameof(BrokenTask), StringComparison.Ordinal));
    }

    [Fact]
    public void A_condition_that_throws_ends_its_routine_and_no_other()
    {
        using var errors = new LoggedErrors();
        var frames = new Frames();
        var checks = 0;
        var broken = frames.StartRoutine(WaitUntil(() => checks++ > 0 ? throw new InvalidOperationException("condition") : false));
        var sound = frames.StartRoutine(WaitUntil(() => checks > 1));

        frames.Run(3);

        Assert.True(broken.IsDone && sound.IsDone);
        Assert.Single(errors.All);
    }

    /// <summary>The first one needs the camera of a battle.</summary>
    [Theory]
    [InlineData("prefab/ui/widget/troops_actions_selector")]
    [InlineData("prefab/ui/widget/missing")]
    public void A_window_that_cannot_be_built_ends_the_wait_and_can_be_asked_for_again(string address)
    {
        var store = new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        using var game = new TestedGame(store) { MayFail = true };
        game.WaitForWindow(nameof(MainMenuWidget));
        using var window = new LazyWindow<IGuiWidget>(game.Get<IGuiWidgetLoader>(), address);

        for (var attempt = 0; attempt < 2; attempt++)
        {
            window.Use(_ => Assert.Fail("There is no such window"));
            Assert.Equal(nameof(WaitDialog), game.TopWindow);
            game.WaitForWindow(nameof(MainMenuWidget), seconds: 1);
        }

        Assert.NotEmpty(game.Errors);
        Assert.Null(window.view);
    }

    private static IEnumerator WaitUntil(Func<bool> condition)
    {
        yield return new Until(condition);
    }

    private sealed class BrokenAction : IBattleTurnStartAction
    {
        public void Perform() => throw new InvalidOperationException("action");
    }

    private sealed class BrokenTask(string failingMethod) : IAiTask
    {
        public bool repeatTwice => false;

        public void AddConfig(string presetName, string parameters) => FailIn(nameof(AddConfig));

        public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => FailIn(nameof(ExecutionConditionSatisfiedFor));

        public bool Perform(IPlayer player, IAiMemory memory) => true;

        private bool FailIn(string method) => method == failingMethod ? throw new InvalidOperationException(method) : true;
    }
}
