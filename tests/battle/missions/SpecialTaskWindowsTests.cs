using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class SpecialTaskWindowsTests
{
    private const string Popup = nameof(SpecialTaskNotificationWidget), Group = nameof(HudButtonsToggleGroup);

    private static readonly BattleStart France = new("Europe1939", EuropeNation.France, missionIndex: 1);

    private readonly Store _store = new();

    [Fact]
    public void A_new_task_is_announced_until_it_was_seen_and_stands_in_the_goals_under_a_marker()
    {
        using (var game = QuietBattle.Begin(_store, France))
        {
            Assert.False(game.IsShown($"{Group}/rootNotificationMarker"));
            game.SetChance("special_tasks", 1);
            game.LetOthersMove();
        }
        using (var game = new TestedGame(_store))
        {
            game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the battle has loaded");
            game.PlayBackUntil(Popup);
            Assert.Contains($"Window {Popup}", game.LogLines);
            var task = game.Get<IActiveSpecialTaskController>();
            Assert.Equal(
            [
                "Chief of staff", "New special task", game.Get<TextBook>().Grammar.Apply(task.activeTaskShortDescription),
                $"{task.turnsLimit} turns", $"Reward: {task.activeTaskReward} XP", "OK",
            ], game.TextsOf(Popup));
        }
        using var last = new TestedGame(_store);
        last.WaitForBattle();

        Assert.DoesNotContain($"Window {Popup}", last.LogLines);
        Assert.True(last.IsShown($"{Group}/rootNotificationMarker"));
        last.Click($"{Group}/openButton");
        Assert.Equal((false, true), (last.IsShown($"{Group}/rootNotificationMarker"), last.IsShown($"{Group}/goalsNotificationMarker")));
        last.Click($"{Group}/goalsButton");
        last.WaitForWindow(nameof(BattleGoalsWidget));
        var active = last.Get<IActiveSpecialTaskController>();
        var progress = last.Get<TextBook>().Grammar.Apply(active.fullActiveTaskInfo);
        Assert.Equal($"{progress}<br>0 of {active.turnsLimit} turns used. Reward: {active.activeTaskReward} XP",
            last.TextOf("BattleGoalsWidget/specialTaskParams"));
        Assert.False(last.IsShown($"{Group}/goalsNotificationMarker"));
    }

    [Theory]
    [InlineData("en", "9,000", "Special task failed", "Special task completed", "XP")]
    [InlineData("ru", "9\u00a0000", "Особое задание провалено", "Особое задание выполнено", "опыта")]
    public void Failure_and_success_are_told_and_the_summary_explains_all_experience(
        string language, string target, string failed, string completed, string xp)
    {
        using var game = QuietBattle.Begin(_store, France, language);
        SetSavingTask(game);
        game.LetOthersMove();
        game.PlayBackUntil(Popup);
        Assert.Contains(target, game.TextOf($"{Popup}/taskDescriptionLabel"), StringComparison.Ordinal);
        game.Click($"{Popup}/close");
        Assert.Equal((failed, false), (game.TextOf($"{Popup}/statusLabel"), game.IsShown($"{Popup}/rewardLabel")));
        game.WaitForUser(seconds: 300);
        Assert.False(game.IsShown($"{Group}/rootNotificationMarker"));

        SetSavingTask(game);
        game.Get<IPlayer>().availableResources = 9000;
        game.Get<ICinema>().Play(userActionsClips: true, withAnimations: true, AnimationSkip.NotAllowed);
        game.PlayBackUntil(Popup);
        game.Click($"{Popup}/close");
        Assert.Equal((completed, false), (game.TextOf($"{Popup}/statusLabel"), game.IsShown($"{Popup}/turnsLimitLabel")));
        Assert.EndsWith($"35 {xp}", game.TextOf($"{Popup}/rewardLabel"), StringComparison.Ordinal);
        game.Click($"{Popup}/close");

        game.Get<IEndGameController>().Show(isVictory: true);
        game.PlayBackUntil(nameof(EndGameWidget));
        var kills = Enumerable.Range(0, 12).Sum(type => NumberIn(game.TextOf($"EndGameWidget/killedUnitsPanels{type}/xp")));
        Assert.Equal("1", game.TextOf("EndGameWidget/completedSpecialTasks"));
        Assert.Equal($"= 35 {xp}", game.TextOf("EndGameWidget/completedSpecialTasksXP"));
        Assert.Equal($"{kills + 35} {xp}", game.TextOf("EndGameWidget/totalXP"));
    }

    [Fact]
    public void A_task_that_waits_behind_the_failure_of_the_last_one_is_announced_after_a_restart()
    {
        using (var game = QuietBattle.Begin(_store, France))
        {
            game.SetChance("special_tasks", 1);
            SetSavingTask(game);
            game.Get<ICinema>().Play(userActionsClips: true, withAnimations: true, AnimationSkip.NotAllowed);
            game.PlayBackUntil(Popup);
            game.Click($"{Popup}/close");
            game.WaitForUser();
            game.LetOthersMove();
            game.PlayBackUntil(Popup);
            Assert.Equal("Special task failed", game.TextOf($"{Popup}/statusLabel"));
        }

        using var next = new TestedGame(_store);
        next.WaitUntil(() => !next.Get<LoadingController>().isLoading, "the battle has loaded");
        next.PlayBackUntil(Popup);
        Assert.Equal("New special task", next.TextOf($"{Popup}/statusLabel"));
    }

    [Fact]
    public void A_message_that_waits_for_the_next_playback_holds_back_neither_the_counters_nor_a_victory()
    {
        using var game = QuietBattle.Begin(_store, France);
        SetSavingTask(game);
        game.Get<IPlayer>().availableResources = 9000;

        game.Get<IPlayer>().availableResources = 777;
        Assert.Contains(game.TextsOf("BattleHudInfoPanelItem"), text => text.Contains("777", StringComparison.Ordinal));

        var goal = game.Get<ITaskCreator>().CreateTask(Saving(amount: 800));
        game.Get<IEndGameTracker>().SetGoals(goal, game.Get<ITaskCreator>().CreateTask(Saving(amount: 99_000)));
        game.Get<IPlayer>().availableResources = 800;
        game.PlayBackUntil(nameof(VictoryWidget));
    }

    [Fact]
    public void The_top_bar_shows_the_new_turn_beside_its_messages()
    {
        using var game = QuietBattle.Begin(_store, France);
        game.SetChance("special_tasks", 1);
        SetSavingTask(game, duration: 2);
        game.Get<IPlayer>().availableResources = 8999;
        game.LetOthersMove();
        game.PlayBackUntil(Popup);
        game.Click($"{Popup}/close");

        foreach (var message in new[] { "Special task completed", "New special task" })
        {
            game.PlayBackUntil(Popup);
            Assert.Equal(message, game.TextOf($"{Popup}/statusLabel"));
            Assert.Contains("15/09/1939", game.TextsOf("BattleHudInfoPanelItem"));
            game.Click($"{Popup}/close");
        }
    }

    private static int NumberIn(string text) => int.Parse([.. text.Where(char.IsAsciiDigit)], CultureInfo.InvariantCulture);

    private static void SetSavingTask(TestedGame game, int duration = 1) => game.Get<IActiveSpecialTaskController>()
        .TryActivateTask(new SpecialTaskParameters(duration, expReward: 35, Saving(amount: 9000)));

    private static FullTaskParameters Saving(int amount) =>
        new(new TaskParameters(id: 0, TaskType.AccumulateResources, $$"""{"amount":{{amount}}}""", "missions/ID_SPECIAL_SAVE", []), []);
}
