/*
 * Plants exceptions in actions, listeners, tasks, routines, windows and tweens, and checks that
 * the rest still runs and that the errors are logged. The tests go from single parts driven by
 * Frames, through small battles made by SmallBattlePlan, to whole games in TestedGame. MayFail is
 * set on each of those battles and games, because errors are expected and are examined through
 * Errors. The two broadest tests let BrokenListeners break one event after another and compare its
 * list with the log. Sharing the "Screens" collection keeps xUnit from running these tests in
 * parallel with others in it.
 */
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
            // The broken action is bound ahead of the working one, so the failure has to be
            // survived before the second can be reached.
            container.Bind<IBattleTurnStartAction, BrokenAction>();
            container.BindInstance(later.Object);
        }));
        using var battle = plan.Begin();
        battle.Battle.OnNewTurnStarted += Throw;

        battle.EndTurn();
        battle.EndTurn();

        // The battle begins in turn 1, so two ends of turn lead to turn 3. The later action runs
        // once for each, and the action and the listener fail once for each, which makes 4 errors.
        Assert.Equal((3, 2, 4), (battle.Battle.turnNumber, later.Calls.Count, battle.Errors.Count));
        Assert.StartsWith(nameof(BrokenAction), battle.Errors[0], StringComparison.Ordinal);
    }

    /// <summary>The Blues lose their only province, in the middle of a truce.</summary>
    [Fact]
    public void Everybody_hears_what_orders_bring_about_though_others_throw()
    {
        // The priority lies at the far end from BrokenAction's 0, so the two do not compete for
        // the same place.
        var later = new Stub<IBattleCommandPerformedAction>().With(nameof(IBattleCommandPerformedAction.priority), int.MaxValue);
        // With the capital and the port given to Green, only the border province is left to Blue,
        // and a single attack destroys it.
        var plan = new SmallBattlePlan { MayFail = true }.Put(2, TroopsUnitType.Infantry, Place.RedBorder)
            .Give(Place.BlueCapital, Nation.Green).Give(Place.BluePort, Nation.Green).AtWar(Nation.Blue, Nation.Green);
        plan.Installers.Add(new Bindings(container =>
        {
            container.Bind<IBattleCommandPerformedAction, BrokenAction>();
            container.BindInstance(later.Object);
        }));
        using var battle = plan.Begin();
        var heard = new List<string>();
        var queue = battle.Get<IBattleCommandsQueue>();
        // Every recording listener is added behind one that throws. A plain call of a C# event
        // stops at the first exception, so the recording one is reached only if listeners are
        // called separately.
        queue.OnCommandAdded += _ => Throw();
        queue.OnCommandAdded += _ => heard.Add("added");
        queue.OnCommandCancelled += _ => Throw();
        queue.OnCommandCancelled += _ => heard.Add("cancelled");
        queue.OnCommandPerformed += _ => Throw();
        queue.OnCommandPerformed += _ => heard.Add("performed");
        queue.OnCommandsApplied += Throw;
        queue.OnCommandsApplied += () => heard.Add("applied");
        battle.Battle.OnProvinceOwnerChanged += (_, _, _) => Throw();
        battle.Battle.OnProvinceOwnerChanged += (_, _, _) => heard.Add("taken");
        battle.Blues.OnDestroyed += _ => Throw();
        battle.Blues.OnDestroyed += _ => heard.Add("destroyed");
        var relations = battle.Get<ICountriesRelationsProvider>();
        // Nine turns keep the truce from running out by itself before the attack, so Blue falls
        // while it is still in force.
        relations.ChangeRelations(Nation.Blue, Nation.Green, CountriesRelations.Truce, turns: 9);
        relations.OnTruceFinished += _ => Throw();

        battle.Order(BattleCommandType.Relocate, Place.RedBorder, Place.RedCapital);
        // Cancelling the first order frees the same units for the attack and covers the cancelled
        // event on the way.
        queue.CancelCommandsFrom(Place.RedBorder);
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        queue.ApplyCommands();

        // The first two entries come from the cancelled relocation and the third from the attack.
        // The rest come from applying it, where the owner's destruction is heard before the change
        // of province.
        Assert.Equal(["added", "cancelled", "added", "destroyed", "taken", "performed", "applied"], heard);
        Assert.Equal([nameof(IBattleCommandPerformedAction.Perform)], later.Calls);
        // Both units must have arrived; a throw halfway through the move could leave them behind
        // or on the map twice.
        Assert.Equal(2, battle.UnitsAt(Place.BlueBorder).Count);
        BattleInvariants.Check(battle);
    }

    [Theory]
    [InlineData(nameof(IAiTask.AddConfig))]
    [InlineData(nameof(IAiTask.ExecutionConditionSatisfiedFor))]
    public void A_computer_player_skips_a_task_that_throws_before_it_begins(string method)
    {
        using var battle = new SmallBattlePlan { MayFail = true }.Begin();
        // The order of tasks names just the broken one, so the computer player has nothing else to
        // do in its turn.
        var presets = new Stub<IAiBehaviorPresetsConfig>()
            .With<IReadOnlyList<TaskExecutionConfig>>(nameof(IAiBehaviorPresetsConfig.GetTasksOrder), [new(nameof(BrokenTask), "")]);
        var controller = new AiController(battle.Battle, new AiMemory(), new AiTasksRepository(presets.Object, [new BrokenTask(method)]),
            new Stub<IUnitsRelocationOrder>().Object, new Stub<IAiBattleCommandsExecutor>().Object);
        battle.Reds.FinishMoves();

        // The controller works in updates, and ten are ample for one skipped task. Turn 2 shows
        // that the computer player finished its moves anyway.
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
        // The first check returns false and raises checks to 1. The second throws but still leaves
        // 2, which is what lets the sound routine finish.
        var broken = frames.StartRoutine(WaitUntil(() => checks++ > 0 ? throw new InvalidOperationException("condition") : false));
        var sound = frames.StartRoutine(WaitUntil(() => checks > 1));

        frames.Run(3);

        Assert.True(broken.IsDone && sound.IsDone);
        // One error means that the broken condition was not asked again in the third frame.
        Assert.Single(errors.All);
    }

    /// <summary>The first one needs the camera of a battle.</summary>
    [Theory]
    [InlineData("prefab/ui/widget/troops_actions_selector")]
    [InlineData("prefab/ui/widget/missing")]
    public void A_window_that_cannot_be_built_ends_the_wait_and_can_be_asked_for_again(string address)
    {
        var store = new Store();
        // With consent already stored, the start goes on to the main menu without asking for it.
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        using var game = new TestedGame(store) { MayFail = true };
        game.WaitForWindow(nameof(MainMenuWidget));
        using var window = new LazyWindow<IGuiWidget>(game.Get<IGuiWidgetLoader>(), address);

        var failures = 0;
        for (var attempt = 0; attempt < 2; attempt++)
        {
            window.Use(_ => Assert.Fail("There is no such window"), otherwise: () => failures++);
            // The wait dialog must be on top right after the request and give way to the menu when
            // loading fails, on the second attempt as on the first.
            Assert.Equal(nameof(WaitDialog), game.TopWindow);
            game.WaitForWindow(nameof(MainMenuWidget), seconds: 1);
        }

        Assert.NotEmpty(game.Errors);
        // No half-built view may be kept, or the next request would get it instead of loading
        // again.
        Assert.Null(window.view);
        Assert.Equal(2, failures);
    }

    [Fact]
    public void A_tween_that_throws_still_tells_its_end_to_everybody()
    {
        using var errors = new LoggedErrors();
        var frames = new Frames();
        var ends = 0;
        // The pause in front makes the setter throw during a later frame and not inside
        // StartTween.
        var flight = ValueTween.Of(() => 0, _ => throw new InvalidOperationException("setter"), to: 1, duration: 5);
        frames.StartTween(new Sequence(new Pause(0.01f), flight))
            .Then(() => throw new InvalidOperationException("end"))
            .Then(() => ends++);

        frames.Run(3);

        // The flight has a duration of 5, yet its end must come within three frames because it
        // failed. The two errors are the setter's and the first end listener's; the second
        // listener is still called.
        Assert.Equal((1, 2), (ends, errors.All.Count));
    }

    [Fact]
    public void A_disturbed_camera_arrives_and_gives_the_input_back()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France)) { MayFail = true };
        game.WaitForBattle();
        var camera = game.Get<IMapViewCamera>();
        camera.OnCameraPositionChanged += Throw;
        camera.OnCameraZoomChanged += (_, _, _) => Throw();
        game.Get<IGuiEngine>().OnTopMostWidgetChanged += Throw;
        var hasArrived = false;

        camera.SetZoomLevel(MapViewCameraZoomLevel.X4View2DPolitical, () => hasArrived = true);
        // The arrival callback has to come although both camera listeners throw on the way.
        game.WaitUntil(() => hasArrived, "the camera has arrived");
        game.Get<IProvinceSelector>().ShowFor([game.Get<IBattle>().GetPlayer(EuropeNation.Turkey)!.GetProvinceAt(0)], _ => { });
        // Input is locked while the camera travels to the Turkish province. The selector can come
        // to the top only when the lock has been released.
        game.WaitForWindow(nameof(UserInputLockWidget), seconds: 1);

        game.WaitForWindow(nameof(ProvinceSelectorWidget), seconds: 2);
    }

    /// <summary>The user does something of everything, and no frame passes without another error.</summary>
    [Fact]
    public void Whichever_listener_throws_the_war_goes_on()
    {
        // Goals that are not reached keep the battle from ending before turn 30.
        using var game = BeginWar(victory: new EndlessGoal(), defeat: new EndlessGoal());
        var listeners = new BrokenListeners(game.Get<ServiceContainer>());
        // A new event is broken as frames pass, so the failures spread over whatever the war
        // happens to raise.
        game.FramePassed += listeners.BreakNext;
        var user = new BusyUser(game, new ScriptedRandom(seed: 1));

        while (game.Get<IBattle>().turnNumber < 30)
        {
            Failsafe.Run("a rest for the user, whom so many wars would exhaust", () => game.Get<IBattle>().userPlayer.readiness = 100);
            Failsafe.Run("the user", user.Act);
            // The war between two other countries makes sure that OnWarStarted is raised whatever
            // the seeded user does.
            Quarrel(game, listeners);
            game.WaitForUser();
            game.CarryOutMoves();
            game.EndTurn();
            BattleInvariants.Check(game.Get<ServiceContainer>());
        }

        // Without this minimum the test could pass with hardly any event broken.
        Assert.True(listeners.Broken.Count > 70, $"Only {listeners.Broken.Count} events were raised");
        Assert.Contains("CountriesRelationsProvider.OnWarStarted", listeners.Broken);
        // Equal counts show that each broken listener logged one error and that no failure caused
        // a further one.
        Assert.Equal(listeners.Broken.Count, game.Errors.Count);
    }

    [Theory]
    [InlineData("EndGameTracker.OnVictory", "VictoryWidget", "VictoryWidget/leaveButton")]
    [InlineData("EndGameTracker.OnDefeat", "MessageDialog", "MessageDialog/close")]
    public void Whichever_listener_throws_the_battle_ends(string verdict, string window, string leave)
    {
        // This goal counts as reached whenever it is asked, so the next check of the goals gives
        // the verdict.
        var reached = new Stub<ITask>().With(nameof(ITask.IsConditionPerformed), true)
            .With(nameof(ITask.counterType), nameof(TaskType.HoldOut)).Object;
        var isVictory = verdict == "EndGameTracker.OnVictory";
        using var game = BeginWar(new EndlessGoal(), new EndlessGoal());
        var listeners = new BrokenListeners(game.Get<ServiceContainer>());
        game.FramePassed += listeners.BreakNext;

        // The goals are checked when the user's money changes. Each payment breaks one event on the way there, the last one the verdict.
        for (var payment = 10; payment >= 0; payment--)
        {
            // Ten payments run with endless goals and break earlier events on the path. The
            // reached goal is put in just before the eleventh, so that the verdict falls when its
            // own listener is due to break.
            if (payment == 0)
                game.Get<IEndGameTracker>().SetGoals(isVictory ? reached : new EndlessGoal(), isVictory ? new EndlessGoal() : reached);
            // The event has to be broken before the payment, which raises the events on the spot.
            listeners.BreakNext();
            game.Get<IBattle>().userPlayer.availableResources++;
        }
        game.WaitForWindow(window);
        game.Click(leave);

        game.WaitForWindow("EndGameWidget");
        Assert.Contains(verdict, listeners.Broken);
        Assert.Equal(listeners.Broken.Count, game.Errors.Count);
    }

    /// <summary>A short war that the user has no part in.</summary>
    private static void Quarrel(TestedGame game, BrokenListeners listeners)
    {
        // War comes first and peace second, so the pair leaves both countries neutral and can be
        // repeated every turn.
        foreach (var relation in new[] { CountriesRelations.Enemy, CountriesRelations.Neutral })
        {
            listeners.BreakNext();
            Failsafe.Run("the quarrel", () => game.Get<ICountriesRelationsProvider>()
                .ChangeRelations(EuropeNation.Turkey, EuropeNation.Italy, relation, turns: 0));
        }
    }

    private static TestedGame BeginWar(ITask victory, ITask defeat)
    {
        var game = new TestedGame(battle: new BattleStart("Europe1941", EuropeNation.UnitedKingdom)) { MayFail = true };
        game.WaitForBattle();
        // The goals can be replaced only once the battle has loaded, since its tracker is fetched
        // from the running game.
        game.Get<IEndGameTracker>().SetGoals(victory, defeat);
        return game;
    }

    private static IEnumerator WaitUntil(Func<bool> condition)
    {
        yield return new Until(condition);
    }

    private static void Throw() => throw new InvalidOperationException("listener");

    private sealed class BrokenAction : IBattleTurnStartAction, IBattleCommandPerformedAction
    {
        public int priority => 0;

        public void Perform() => Throw();

        public void Perform(IBattleCommandsExecutionResult commandsResult) => Throw();
    }

    private sealed class BrokenTask(string failingMethod) : IAiTask
    {
        public bool repeatTwice => false;

        /// <summary>
        /// The result of FailIn is dropped here; only its exception matters.
        /// </summary>
        public void AddConfig(string presetName, string parameters) => FailIn(nameof(AddConfig));

        public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => FailIn(nameof(ExecutionConditionSatisfiedFor));

        public bool Perform(IPlayer player, IAiMemory memory) => true;

        /// <summary>
        /// Returns true for the method that is not meant to fail. When AddConfig is the failing
        /// one, the condition would thus still allow the task.
        /// </summary>
        private bool FailIn(string method) => method == failingMethod ? throw new InvalidOperationException(method) : true;
    }
}
