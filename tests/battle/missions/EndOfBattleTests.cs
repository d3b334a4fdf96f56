using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The real game at the end of a battle, left and started again at each step.</summary>
[Collection("Screens")]
public sealed class EndOfBattleTests
{
    private const string Scenario = "Europe1939";

    /// <summary>A mission of France that is won by taking provinces, and lost with Paris.</summary>
    private static readonly MissionParameters Mission = FindMission();

    private static readonly int[] Goals = ReadGoals(Mission)!;

    private const int Paris = 35;

    private readonly Store _store = new();

    [Fact]
    public void A_won_battle_shows_its_victory_at_each_start_and_pays_once()
    {
        using (var game = Begin())
        {
            Give(game, game.Get<IBattle>().userPlayer, Goals);
            game.WaitForWindow("VictoryWidget");
        }
        using (var game = new TestedGame(_store))
        {
            game.WaitForWindow("VictoryWidget");
            game.Click("VictoryWidget/continueButton");
            game.WaitForWindow("BattleHudWidget");
            game.Press(Key.Escape);
            game.Click("PauseWidget/leaveBattle");
            game.Click("QuestionDialog/no");
            game.Press(Key.Escape);
            game.Click("VictoryButton");
            Assert.Equal("VictoryWidget", game.TopWindow);
            var influence = game.Get<IProfile>().influencePointsTotal;
            game.Click("VictoryWidget/leaveButton");
            game.WaitForWindow("EndGameWidget");
            Assert.Equal("Victory", FindVerdict(game), ignoreCase: true);
            Assert.Equal(influence + game.Get<IBattleConfig>().task.reward, game.Get<IProfile>().influencePointsTotal);
        }
        using var next = new TestedGame(_store);
        next.WaitForWindow("MainMenuWidget");
        Assert.True(next.Get<IProfile>().IsMissionCompleted(Scenario, France, Mission.index));
    }

    [Fact]
    public void A_won_battle_that_an_updated_game_cannot_continue_is_paid()
    {
        using (var game = Begin())
        {
            Give(game, game.Get<IBattle>().userPlayer, Goals);
            game.WaitForWindow("VictoryWidget");
        }
        _store.Set("__LBPF", "of another version");

        using var next = new TestedGame(_store) { MayFail = true };
        next.WaitForWindow("MessageDialog");
        Assert.Contains("You had won it already", next.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        next.Click("MessageDialog/close");

        next.WaitForWindow("MainMenuWidget");
        Assert.True(next.Get<IProfile>().IsMissionCompleted(Scenario, France, Mission.index));
        Assert.False(next.Get<IBattleProgressStorage>().hasProgress);
    }

    [Fact]
    public void A_won_battle_that_a_defeat_has_closed_stays_closed_at_the_next_start_and_says_why()
    {
        using (var game = Begin())
        {
            Give(game, game.Get<IBattle>().userPlayer, Goals);
            game.WaitForWindow("VictoryWidget");
            game.Click("VictoryWidget/continueButton");
            game.WaitForUser();
            Assert.Equal("Provinces to take 0", game.TextOf("BattleHudInfoPanelItem/mission"));
            Give(game, game.Get<IBattle>().GetPlayer(Germany)!, [Paris]);
            ExpectClosedVictory(game);
        }
        using var next = new TestedGame(_store);
        ExpectClosedVictory(next);
    }

    [Fact]
    public void A_victory_waits_until_the_pause_menu_and_its_question_are_closed()
    {
        using var game = Begin();
        game.WaitForBattle();
        game.Press(Key.Escape);
        game.Click("PauseWidget/leaveBattle");

        Give(game, game.Get<IBattle>().userPlayer, Goals);
        game.Pass(5);
        Assert.Equal("QuestionDialog", game.TopWindow);

        game.Click("QuestionDialog/no");
        game.Pass(5);
        Assert.Equal("PauseWidget", game.TopWindow);
        game.Press(Key.Escape);
        game.WaitForWindow("VictoryWidget");
    }

    [Fact]
    public void A_victory_by_a_truce_waits_for_the_answer_and_its_message()
    {
        using var game = Begin();
        game.WaitForBattle();
        var dialogs = game.Get<IDiplomacyHelpersController>();
        dialogs.ShowWaiting(DiplomacyAction.OfferTruce, France, Germany, accepted: true,
            () => dialogs.ShowMessagePopup("diplomacy/ID_AI_OFFER_TRUCE_AGREE_RESULT", ["Germany", "5"], onDialogClosed: null));
        game.WaitForWindow("DiplomacyWaitingWidget");

        Give(game, game.Get<IBattle>().userPlayer, Goals);
        game.WaitUntil(() => game.TopWindow != "DiplomacyWaitingWidget", "the answer has come");
        game.Pass(5);
        Assert.Equal("MessageDialog", game.TopWindow);

        game.Click("MessageDialog/close");
        game.WaitForWindow("VictoryWidget");
    }

    [Fact]
    public void The_fight_that_wins_the_battle_is_shown_before_the_victory_and_its_counter()
    {
        const string Counter = "BattleHudInfoPanelItem/mission/taskCounter";
        using var game = Begin();
        game.WaitForBattle();
        var battle = game.Get<IBattle>();
        var (source, target) = game.FindAttack();
        var enemy = battle.GetPlayer(battle.GetProvinceOwnerId(target))!;
        var fall = new TaskParameters(
            0, TaskType.DestroyCountries, $$"""{"countriesIds":[{{enemy.country.id}}]}""", "missions/ID_TASK_TIME_LIMIT", []);
        game.Get<IEndGameTracker>().SetGoals(CreateTask(game, fall), new EndlessGoal());
        Give(game, battle.userPlayer, enemy.GetAllProvinces("land").Where(province => province != target));
        enemy.army.RemoveTroopsFrom(target, [.. enemy.army.GetTroopsAt(target)!.GetIdleUnits(TroopsBranch.Land).Skip(1)]);
        game.Station(TroopsUnitType.Tanks, source, count: 8);
        game.WaitForUser();

        game.Get<IBattleCommandsQueue>().AddCommand(new BattleCommand(BattleCommandType.Attack, battle, source, target,
            battle.userPlayer.army.GetTroopsAt(source)!.GetIdleUnits(TroopsBranch.Land)));
        game.WaitForUser();
        game.Click("BattleTurnItem/applyMovesButton");
        Assert.True(enemy.isDestroyed);
        Assert.NotEqual("0", game.TextOf(Counter));

        game.WaitForWindow("VictoryWidget");
        Assert.Equal((false, "0"), (game.Get<ICinema>().hasPendingClips, game.TextOf(Counter)));
    }

    [Fact]
    public void A_defeat_by_an_uprising_is_told_when_the_replay_ends()
    {
        using var game = Begin();
        game.WaitForBattle();
        game.Get<IPlayer>().army.RemoveTroopsFrom(Paris);
        var units = game.Get<ITroopsUnitsFactory>();
        var guerrilla = units.CreateUnit(TroopsUnitType.Infantry, units.guerrillaCountryId, forUserPlayer: false)!;
        game.Get<IGuerrillaUpsiringCommandApplicator>().AddAttackCommand(Paris, [guerrilla]);

        game.LetOthersMove();
        game.WaitUntil(() => !game.HurryOn() && game.TopWindow == "MessageDialog", "the defeat is told");

        Assert.Matches("Paris.* is lost", game.TextOf("MessageDialog/label"));
    }

    [Fact]
    public void A_surrender_while_the_others_move_is_told_beside_a_readiness_of_zero()
    {
        const string Readiness = "BattleHudInfoPanelItem/readiness/readiness";
        using var game = Begin();
        game.WaitForBattle();
        var battle = game.Get<IBattle>();
        battle.OnCurrentPlayerChanged += () =>
        {
            if (game.Get<ICinema>().hasPendingClips)
                battle.userPlayer.readiness = 0;
        };

        game.LetOthersMove();
        game.WaitUntil(() => !game.HurryOn() && game.TopWindow == "MessageDialog", "the defeat is told");

        Assert.Equal(("Surrender", "0%"), (game.TextOf("MessageDialog/title"), game.TextOf(Readiness)));
    }

    [Fact]
    public void Questions_left_open_are_gone_with_their_battle_and_the_next_one_opens()
    {
        using var game = Begin();
        game.WaitForBattle();
        var answers = new List<string>();
        Ask(game, answers, "open");
        Ask(game, answers, "waiting");

        game.Get<IGame>().LoadRegime(RegimeIds.Meta);
        game.WaitForWindow("MainMenuWidget");
        game.Pass(1);
        Ask(game, answers, "in the menu");
        game.Click("QuestionDialog/yes");

        Assert.Equal(["in the menu"], answers);
        Assert.Equal("MainMenuWidget", game.TopWindow);
    }

    [Fact]
    public void A_lost_battle_books_its_experience_and_is_gone_at_the_next_start()
    {
        using (var game = Begin())
        {
            KillTwoTanks(game, experience: 18);
            Give(game, game.Get<IBattle>().GetPlayer(10)!, game.Get<IBattle>().userPlayer.GetAllProvinces("land"));
            game.WaitForWindow("MessageDialog");
            game.Click("MessageDialog/close");
            game.WaitForWindow("EndGameWidget");
            Assert.Equal("Defeat", FindVerdict(game), ignoreCase: true);
        }
        using var next = new TestedGame(_store);
        next.WaitForWindow("UserLevelUpConfirmationWidget");
        var profile = next.Get<IProfile>();
        Assert.Equal((18, 18, France), (profile.experience, profile.GetCountryExperience(France), profile.lastPlayedCountryId));
    }

    [Fact]
    public void Whoever_leaves_before_the_defeat_is_shown_learns_of_it()
    {
        using var game = Begin();
        game.WaitForBattle();
        game.Press(Key.Escape);
        Give(game, game.Get<IBattle>().GetPlayer(Germany)!, [Paris]);

        game.Click("PauseWidget/leaveBattle");
        game.Click("QuestionDialog/yes");

        Assert.Equal("Mission failed", game.TextOf("MessageDialog/title"), ignoreCase: true);
        game.Click("MessageDialog/close");
        game.WaitForWindow("EndGameWidget");
        game.Press(Key.Escape);
        game.WaitForWindow("MainMenuWidget");
    }

    [Fact]
    public void Whoever_leaves_before_the_victory_is_shown_is_paid_for_it()
    {
        using var game = Begin();
        game.WaitForBattle();
        var influence = game.Get<IProfile>().influencePointsTotal;
        game.Press(Key.Escape);
        Give(game, game.Get<IBattle>().userPlayer, Goals);

        game.Click("PauseWidget/leaveBattle");
        Assert.Equal("Back to the menu?", game.TextOf("QuestionDialog/title"), ignoreCase: true);
        game.Click("QuestionDialog/yes");

        game.WaitForWindow("VictoryWidget");
        game.Click("VictoryWidget/leaveButton");
        game.WaitForWindow("EndGameWidget");
        game.Pass(5);
        Assert.Equal("EndGameWidget", game.TopWindow);
        game.Press(Key.Escape);
        game.WaitUntil(() => game.TopWindow is "MainMenuWidget" or "UserLevelUpConfirmationWidget", "the menus are there");
        Assert.True(game.Get<IProfile>().influencePointsTotal > influence);
    }

    /// <summary>The others would go on while the music fades, and take Paris.</summary>
    [Fact]
    public void A_battle_that_is_left_while_the_others_move_stays_as_it_was_saved()
    {
        using var game = Begin();
        game.WaitForBattle();
        var battle = game.Get<IBattle>();
        battle.userPlayer.availableResources++;
        game.Pass(0.1f);
        var saved = _store.GetBytes("__LBPS");
        game.Click("BattleTurnItem/endTurnButton");
        game.Click("QuestionDialog/yes");
        game.Press(Key.Escape);
        game.Click("PauseWidget/leaveBattle");
        battle.OnCurrentPlayerChanged += () => Give(game, battle.GetPlayer(Germany)!, [Paris]);

        game.Click("QuestionDialog/yes");
        game.WaitForWindow("MainMenuWidget");

        Assert.NotNull(saved);
        Assert.Same(saved, _store.GetBytes("__LBPS"));
        Assert.True(game.Get<IBattleProgressStorage>().hasProgress);
    }

    [Fact]
    public void A_missed_deadline_is_told_under_a_title_and_ends_the_mission()
    {
        using var game = Begin();
        game.WaitForBattle();
        var deadline =
            new TaskParameters(0, TaskType.HoldOut, $$"""{"countryId":{{France}},"turns":1}""", "missions/ID_TASK_TIME_LIMIT", []);
        var never = deadline with { parameters = $$"""{"countryId":{{France}},"turns":99}""" };
        game.Get<IEndGameTracker>().SetGoals(CreateTask(game, never), CreateTask(game, deadline));
        Assert.Equal("Turn 1", game.TextOf("BattleHudInfoPanelItem/date/turn"), ignoreCase: true);
        Assert.Equal("Time runs out (turns left after this one: 0)", game.Get<IEndGameTracker>().defeatConditionsDescription);

        game.LetOthersMove();
        game.WaitUntil(() => !game.PutAwayWindow() && game.TopWindow == "MessageDialog", "the defeat is told", seconds: 600);

        Assert.Equal("Mission failed", game.TextOf("MessageDialog/title"), ignoreCase: true);
        Assert.Matches("^No victory within .*1.* turn[.]", game.TextOf("MessageDialog/label"));
        game.Click("MessageDialog/close");
        game.WaitForWindow("EndGameWidget");
        Assert.Equal("Turn 2", game.TextOf("EndGameWidget/turns"), ignoreCase: true);
    }

    private static MissionParameters FindMission() => Json.Read<MissionsConfig>(new ContentFolder(Folders.Content), "configs/tasks")
        .scenarios.First(scenario => scenario.scenarioId == Scenario)
        .countries.First(country => country.countryId == France)
        .missions.First(mission => ReadGoals(mission) != null);

    private static int[]? ReadGoals(MissionParameters mission)
    {
        var goal = mission.victoryTaskParameters.rootTask;
        return goal.taskType == TaskType.CaptureProvinces
            ? Json.Parse<CaptureProvincesTaskParameters>(goal.parameters, "configs/tasks").provincesIds
            : null;
    }

    private static ITask CreateTask(TestedGame game, TaskParameters node) => game.Get<ITaskParser>()
        .ParseTask(new TaskRawParameters(node, [], game.Get<IInterpreter>())).CreateBattleTask(game.Get<ITasksFactory>());

    private TestedGame Begin()
    {
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        var game = new TestedGame(_store, battle: new BattleStart(Scenario, France, Mission.index));
        game.WaitForWindow("BattleHudWidget");
        return game;
    }

    private static void ExpectClosedVictory(TestedGame game)
    {
        game.WaitForWindow("VictoryWidget");
        Assert.False(game.IsEnabled("VictoryWidget/continueButton"));
        Assert.StartsWith("A condition of defeat has come true", game.TextOf("VictoryWidget/closedReason"), StringComparison.Ordinal);
    }

    private static void Ask(TestedGame game, List<string> answers, string question) =>
        game.Get<IGuiEngine>().ShowQuestionDialog(question, localizeQuestion: false, _ => answers.Add(question));

    private static string FindVerdict(TestedGame game) =>
        game.TextOf(((string[])["EndGameWidget/victoryTittle", "EndGameWidget/defeatTittle"]).Single(game.IsShown));

    private static void KillTwoTanks(TestedGame game, int experience) =>
        ((IBattleProgressChunk)game.Get<IExperienceRewardProvider>()).RestoreInternalProgressChunkStateFrom(SavedState.Write(writer =>
            Array.ForEach([1, (int)TroopsUnitType.Tanks, 2, experience, 0, 0], writer.Write)));

    /// <summary>The mission is judged when the player's money changes, among other moments.</summary>
    private static void Give(TestedGame game, IPlayer player, IEnumerable<int> provinces)
    {
        foreach (var province in provinces)
            game.Get<IBattle>().OccupyProvince(province, player);
        game.Get<IBattle>().userPlayer.availableResources++;
    }
}
