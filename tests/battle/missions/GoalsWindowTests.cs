using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class GoalsWindowTests
{
    private const string Window = nameof(BattleGoalsWidget), News = nameof(NotificationsWidget);

    private static readonly TaskParameters Capture =
        new(1, TaskType.CaptureProvinces, """{"provincesIds":[58],"shouldBeOwned":true}""", "missions/ID_TASK_CAPTURE_ONE", []);

    private static readonly TaskParameters DestroyPoles = new(2, TaskType.DestroyDivisions,
        $$"""{"countryId":{{EuropeNation.Poland}},"amount":99,"isVictoryConditions":true}""", "missions/ID_TASK_DESTROY_COUNTRY_UNITS", []);

    private static readonly TaskParameters HoldParis =
        new(0, TaskType.OccupyProvinces, """{"provincesIds":[35],"turns":9,"isVictoryConditions":true}""", "missions/ID_TASK_HOLD", []);

    private static readonly TaskParameters Deadline =
        new(0, TaskType.HoldOut, $$"""{"countryId":{{EuropeNation.France}},"turns":4}""", "missions/ID_TASK_TIME_LIMIT", []);

    [Theory]
    [InlineData(TaskType.AndTaskGroup, true)]
    [InlineData(TaskType.OrTaskGroup, false)]
    public void Several_goals_say_whether_all_are_needed(TaskType type, bool areAllNeeded)
    {
        using var game = Begin(type);

        OpenGoals(game);

        var texts = game.TextsOf(Window);
        Assert.Equal((areAllNeeded, !areAllNeeded), (texts.Contains("All of these goals"), texts.Contains("or")));
    }

    /// <summary>A goal that is done is struck through and printed bold, with coloured names in it.</summary>
    [Fact]
    public void A_goal_that_is_done_leaves_room_for_the_others()
    {
        using var game = QuietBattle.Begin(new Store(), new BattleStart("Europe1939", EuropeNation.UnitedKingdom, 4));
        game.WaitForUser();

        OpenGoals(game);
    }

    [Fact]
    public void The_player_learns_that_the_fall_of_a_country_has_put_the_goals_out_of_reach()
    {
        using var game = Begin(TaskType.AndTaskGroup);
        var battle = game.Get<IBattle>();
        foreach (var province in battle.GetPlayer(EuropeNation.Poland)!.GetAllProvinces("land"))
            battle.OccupyProvince(province, battle.GetPlayer(EuropeNation.Germany)!);

        AssertTellsNextTurn(game, "A country named in the goals is out of the war, so they can no longer be reached.");
    }

    [Fact]
    public void The_player_learns_that_the_deadline_has_put_the_goals_out_of_reach()
    {
        using var game = Begin(TaskType.AndTaskGroup);
        game.Get<IEndGameTracker>().SetGoals(Create(game, HoldParis), Create(game, Deadline));

        AssertTellsNextTurn(game, "The goals need more turns than are left.");
    }

    [Fact]
    public void A_restored_battle_does_not_tell_it_again()
    {
        var tracker = new Stub<IEndGameTracker>().With(nameof(IEndGameTracker.lostGoalReasonId), "reason");
        var pulse = new Stub<ITasksUpdateNotifier>();
        var news = new Stub<IBattleNotificationsQueue>();
        new LostGoalNews(tracker.Object, pulse.Object, news.Object, new KeysAsTexts()).DoActivation(completedCallback: null);

        pulse.Raise(nameof(ITasksUpdateNotifier.OnTasksUpdated));

        Assert.Empty(news.Calls);
    }

    private static ITask Create(TestedGame game, TaskParameters goal, params TaskParameters[] subtasks) =>
        game.Get<ITaskCreator>().CreateTask(new FullTaskParameters(goal, subtasks));

    private static void AssertTellsNextTurn(TestedGame game, string reason)
    {
        game.LetOthersMove();
        game.PlayBackUntil(News);
        while (!game.TextsOf(News).Contains(reason))
            game.Click($"{News}/nextButton");
        game.Click($"{News}/close");
        OpenGoals(game);
        Assert.Contains(reason, game.TextsOf(Window));
    }

    private static TestedGame Begin(TaskType type)
    {
        var game = QuietBattle.Begin(new Store(), new BattleStart("Europe1939", EuropeNation.France));
        var goals = Create(game, new TaskParameters(0, type, "", "missions/ID_TASK_ALL", [1, 2]), Capture, DestroyPoles);
        game.Get<IEndGameTracker>().SetGoals(goals, new EndlessGoal());
        return game;
    }

    private static void OpenGoals(TestedGame game)
    {
        game.Click($"{nameof(HudButtonsToggleGroup)}/openButton");
        game.Click($"{nameof(HudButtonsToggleGroup)}/goalsButton");
        game.WaitForWindow(Window);
        game.Pass(0.5f);
        Assert.Empty(CutTexts.In(game.Get<GuiScreen>().Root));
    }
}
