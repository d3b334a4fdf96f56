using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class SpecialTasksTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void Tasks_that_are_done_or_cannot_be_done_are_passed_over_and_the_one_set_fails_after_its_turns_despite_restarts()
    {
        using var battle = new RestartedBattle(() => Plan(
            Task(TaskType.AccumulateResources, """{"amount":1}"""),
            Task(TaskType.DiplomacyAction, """{"action":"LeaveAlliance"}"""),
            Task(TaskType.CaptureProvinces, """{"amount":1,"provincesFilter":"land","shouldBeOwned":true}""", turns: 3)));

        for (var turn = 0; turn < 6; turn++)
        {
            Listen(battle.Now).EndTurn();
            battle.Restart();
        }

        Assert.Equal(["2: new", "4: failed"], _heard);
        Assert.True(battle.Now.Get<IActiveSpecialTaskController>().hasFailedTasks);
    }

    [Fact]
    public void The_next_task_has_all_its_turns()
    {
        var task = Task(TaskType.CaptureProvinces, """{"amount":1,"provincesFilter":"land","shouldBeOwned":true}""", turns: 3);
        using var battle = new RestartedBattle(() => Plan(task, task));
        Listen(battle.Now);

        for (var turn = 0; turn < 7; turn++)
            battle.Now.EndTurn();

        Assert.Equal(["2: new", "4: failed", "5: new", "7: failed"], _heard);
    }

    [Fact]
    public void What_is_done_in_the_last_turn_counts_and_so_does_the_progress_before_a_restart()
    {
        using var battle = new RestartedBattle(() => Plan(
            Task(TaskType.CaptureProvinces, """{"amount":2,"provincesFilter":"land","shouldBeOwned":true}""", turns: 1)));
        battle.Now.EndTurn();
        battle.Now.Battle.OccupyProvince(Place.BlueBorder, battle.Now.Reds);
        battle.Restart();

        Listen(battle.Now).Battle.OccupyProvince(Place.BluePort, battle.Now.Reds);
        battle.Now.EndTurn();

        Assert.Equal(["2: completed"], _heard);
        var experience = battle.Now.Get<IExperienceRewardProvider>();
        Assert.Equal((1, 35), (experience.completedSpecialTasks, experience.totalExperienceEarned));
    }

    [Fact]
    public void A_task_that_reports_its_progress_is_completed_at_once_and_only_once()
    {
        using var battle = new RestartedBattle(() => Plan(Task(TaskType.AccumulateResources, """{"amount":500}""")));
        Listen(battle.Now).EndTurn();

        battle.Now.Reds.availableResources = 500;
        battle.Now.Reds.availableResources = 600;

        Assert.Equal(["2: new", "2: completed"], _heard);
    }

    [Theory]
    [InlineData(500, "2: completed")]
    [InlineData(9000, "3: failed")]
    public void A_task_ends_once_though_a_listener_throws(int amount, string end)
    {
        var plan = Plan(Task(TaskType.AccumulateResources, $$"""{"amount":{{amount}}}""", turns: 2)).SavedIn(new Store());
        plan.MayFail = true;
        using var battle = plan.Begin();
        Listen(battle).EndTurn();
        var tasks = battle.Get<IActiveSpecialTaskController>();
        tasks.OnTaskCompleted += (_, _) => throw new InvalidOperationException("listener");
        tasks.OnTaskFailed += _ => throw new InvalidOperationException("listener");

        for (var turn = 0; turn < 4; turn++)
        {
            battle.Reds.availableResources = 500;
            battle.EndTurn();
        }

        Assert.Equal(["2: new", end], _heard);
        Assert.Single(battle.Errors);
    }

    [Fact]
    public void Nobody_is_told_to_hold_what_he_has_lost()
    {
        using var battle = new RestartedBattle(() => Plan(Holding(Place.BlueBorder), Holding(Place.RedBorder)));
        Listen(battle.Now);

        for (var turn = 0; turn < 4; turn++)
            battle.Now.EndTurn();

        Assert.Equal(["2: new", "4: completed"], _heard);
    }

    [Theory]
    [InlineData(CountriesRelations.Enemy, true)]
    [InlineData(CountriesRelations.Neutral, true)]
    [InlineData(CountriesRelations.Truce, false)]
    [InlineData(CountriesRelations.Ally, false)]
    public void Nobody_is_told_to_take_what_he_may_not_attack(CountriesRelations relations, bool isSet)
    {
        using var battle = new RestartedBattle(() => Plan(
            Task(TaskType.CaptureProvinces, $$"""{"provincesIds":[{{Place.GreenPort}}],"shouldBeOwned":true}""")));
        battle.Now.Get<ICountriesRelationsProvider>().ChangeRelations(Nation.Red, Nation.Green, relations, turns: 5);

        battle.Now.EndTurn();

        Assert.Equal(isSet, battle.Now.Get<IActiveSpecialTaskController>().isTaskActivated);
    }

    [Theory]
    [InlineData("""{"amount":1,"provincesFilter":"land","shouldBeOwned":true}""", Nation.Red, true)]
    [InlineData("""{"amount":1,"provincesFilter":"land","shouldBeOwned":true}""", Nation.Blue, false)]
    [InlineData("""{"provincesIds":[6],"shouldBeOwned":true}""", Nation.Red, true)]
    [InlineData("""{"provincesIds":[6],"shouldBeOwned":true}""", Nation.Blue, false)]
    public void Nobody_is_told_to_expand_while_he_is_driven_back(string goal, int ownerOfBorder, bool isSet)
    {
        using var battle = new RestartedBattle(() => Plan(Task(TaskType.CaptureProvinces, goal)));
        battle.Now.Battle.OccupyProvince(Place.RedBorder, battle.Now.PlayerOf(ownerOfBorder));

        battle.Now.EndTurn();

        Assert.Equal(isSet, battle.Now.Get<IActiveSpecialTaskController>().isTaskActivated);
    }

    [Fact]
    public void No_task_is_set_after_the_victory()
    {
        using var battle = new RestartedBattle(() => Plan(Task(TaskType.AccumulateResources, """{"amount":500}""")));
        foreach (var province in battle.Now.Blues.GetAllProvinces("land").Concat(battle.Now.Greens.GetAllProvinces("land")))
            battle.Now.Battle.OccupyProvince(province, battle.Now.Reds);

        Listen(battle.Now).EndTurn();

        Assert.True(battle.Now.Get<IEndGameTracker>().userWonBattle);
        Assert.Empty(_heard);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void A_task_is_only_set_when_the_mission_leaves_it_all_its_turns(int turns, bool isSet)
    {
        using var battle = new RestartedBattle(() => Plan(Task(TaskType.AccumulateResources, """{"amount":500}""", turns)));
        battle.Now.Get<IEndGameTracker>().SetGoals(
            new EndlessGoal(), Goals.Create(battle.Now, TaskType.HoldOut, $$"""{"countryId":{{Nation.Red}},"turns":4}"""));

        battle.Now.EndTurn();

        Assert.Equal(isSet, battle.Now.Get<IActiveSpecialTaskController>().isTaskActivated);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void The_profile_counts_completed_tasks_and_won_battles_without_a_failure(bool hasFailed, int flawlessBattles)
    {
        var profile = new Stub<IProfile>();
        var victory = new Stub<IVictoryModel>();
        var tasks = new Stub<IActiveSpecialTaskController>().With(nameof(IActiveSpecialTaskController.hasFailedTasks), hasFailed);
        var completed = 0;
        var battles = 0;
        profile.With(nameof(IProfile.GetCompletedSpecialTasksAmount), 4)
            .Do(nameof(IProfile.SetCompletedSpecialTasksAmount), (int amount) => completed = amount)
            .Do(nameof(IProfile.SetMatchesWithNoSpecialTasksFailedAmount), (int amount) => battles = amount);
        _ = new SpecialTasksStatisticsSaver(profile.Object, tasks.Object, victory.Object);

        tasks.Raise(nameof(IActiveSpecialTaskController.OnTaskCompleted), "task", 35);
        victory.Raise(nameof(IVictoryModel.OnUserLeftWonBattle));

        Assert.Equal((5, flawlessBattles), (completed, battles));
    }

    private static SpecialTaskParameters Task(TaskType type, string parameters, int turns = 5) =>
        new(turns, expReward: 35, new FullTaskParameters(Goals.Leaf(type, parameters), []));

    private static SpecialTaskParameters Holding(int provinceId) =>
        Task(TaskType.OccupyProvinces, $$"""{"isVictoryConditions":true,"provincesIds":[{{provinceId}}],"turns":2}""");

    private static SmallBattlePlan Plan(params SpecialTaskParameters[] tasks)
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/spec_tasks"] = new SpecialTasksConfig([new(Nation.Red, "Small", tasks)]);
        return plan;
    }

    private SmallBattle Listen(SmallBattle battle)
    {
        var tasks = battle.Get<IActiveSpecialTaskController>();
        tasks.OnTaskActivated += (_, _, _) => _heard.Add($"{battle.Battle.turnNumber}: new");
        tasks.OnTaskCompleted += (_, _) => _heard.Add($"{battle.Battle.turnNumber}: completed");
        tasks.OnTaskFailed += _ => _heard.Add($"{battle.Battle.turnNumber}: failed");
        return battle;
    }
}
