using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

public sealed class AiTurnTests
{
    private const int NoProvince = 999;

    /// <summary>The failing task must neither stop the battle nor take the orders of the next one with it.</summary>
    [Fact]
    public void A_failing_task_is_logged_and_the_turn_goes_on()
    {
        using var battle = new SmallBattlePlan { MayFail = true }
            .WithTasks(Nation.Blue, $"TutorialLandAttack 5-{NoProvince}", "Nonsense", "Attack broken", "OccupyEmpty 100:;100")
            .Put(2, Infantry, Place.BlueCapital).Put(3, Infantry, Place.BlueBorder).Begin();

        var orders = battle.PlayTurn();

        Assert.Equal([$"Attack 5-{NoProvince} x2", "Attack 4-3 x1"], orders);
        Assert.All(battle.UnitsAt(Place.BlueCapital), unit => Assert.Equal(TroopsUnitState.Idle, unit.state));
        Assert.Contains(battle.Errors, line => line.Contains("TutorialLandAttackTask of blue", StringComparison.Ordinal));
        Assert.Contains(battle.Errors, line => line.Contains("there is no task 'Nonsense'", StringComparison.Ordinal));
        Assert.Contains(battle.Errors, line => line.Contains("'broken'", StringComparison.Ordinal));
    }

    /// <summary>A task without one would be skipped silently.</summary>
    [Fact]
    public void Every_name_of_a_task_or_of_a_fleets_action_has_its_class_bound()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue).Begin();

        Assert.Equal(AiTaskNames.All.Select(AiTaskNames.ToTaskType).Order(), ClassesOf<IAiTask>());
        Assert.Equal(AiNavyActionNames.All.Select(AiNavyActionNames.ToActionType).Order(), ClassesOf<IAiNavyAction>());

        IEnumerable<string> ClassesOf<T>() => battle.Get<IReadOnlyList<T>>().Select(bound => bound!.GetType().Name).Order();
    }

    /// <summary>The next task would take the fleets' list of provinces for its own.</summary>
    [Fact]
    public void A_failing_task_leaves_nothing_in_the_memory()
    {
        using var battle = new SmallBattlePlan { MayFail = true }.WithTasks(Nation.Blue, "NavyTask lost", "OccupyEmpty 100:;100")
            .Fleet(1, Nation.Blue, Place.EastSea).Put(3, Infantry, Place.BlueBorder).Begin();

        Assert.Equal(["Attack 4-3 x1"], battle.PlayTurn());
        Assert.Contains("has no preset 'lost'", Assert.Single(battle.Errors), StringComparison.Ordinal);
    }

    /// <summary>So a preset ends with a task that queues none.</summary>
    [Fact]
    public void Marches_queued_by_the_last_task_are_lost_with_the_turn()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CloseGaps 0:50,50:;100,100").Give(Place.RedPort, Nation.Green)
            .Put(2, Infantry, Place.RedBorder).Put(3, Infantry, Place.BlueCapital).Begin();

        Assert.Empty(battle.PlayTurn());
        Assert.False(battle.Get<IUnitsRelocationOrder>().hasPendingOrders);
    }

    [Fact]
    public void Rest_keeps_its_first_number_and_a_preset_may_list_a_task_twice()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Rest 80", "Attack 1:;100", "Rest 5").Begin();

        var tasks = battle.Get<IAiTasksRepository>().GetPlayerTasks("test");

        Assert.Equal([typeof(RestTask), typeof(AttackTask), typeof(RestTask)], tasks.Select(task => task.GetType()));
        tasks[2].Perform(battle.Blues, battle.Get<IAiMemory>());
        Assert.Equal(80, battle.Get<IAiMemory>().GetVariable(AiMemoryVariable.MinIdleUnitsHealth, 0));
    }

    [Fact]
    public void A_long_step_ends_the_frame_and_the_turn_goes_on_in_the_next()
    {
        var steps = 0;
        var slow = new Stub<IAiTask>().With(nameof(IAiTask.ExecutionConditionSatisfiedFor), true).Do(nameof(IAiTask.Perform), () =>
        {
            Thread.Sleep(25);
            return ++steps == 3;
        });
        var player = new Stub<IPlayer>().With(nameof(IPlayer.controllerType), PlayerControllerType.Ai)
            .With(nameof(IPlayer.country), new Stub<ICountry>().Object);
        var battle = new Stub<IBattle>().With(nameof(IBattle.currentPlayer), player.Object);
        var tasks = new Stub<IAiTasksRepository>().With<IReadOnlyList<IAiTask>>(nameof(IAiTasksRepository.GetPlayerTasks), [slow.Object]);
        var controller = new AiController(battle.Object, new AiMemory(), tasks.Object, new Stub<IUnitsRelocationOrder>().Object,
            new Stub<IAiBattleCommandsExecutor>().Object);
        battle.Raise(nameof(IBattle.OnCurrentPlayerChanged));

        controller.Update(0);
        Assert.Equal(1, steps);
        controller.Update(0);
        controller.Update(0);
        Assert.Equal(3, steps);
        Assert.DoesNotContain(nameof(IPlayer.FinishMoves), player.Calls);
        controller.Update(0);
        Assert.Contains(nameof(IPlayer.FinishMoves), player.Calls);
    }
}
