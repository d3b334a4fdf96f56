using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class VictoryTests
{
    [Fact]
    public void Leaving_a_won_battle_pays_once_however_often_one_clicks()
    {
        var store = new Store();
        var profile = new UserProfile(new LocalDisk(store));
        var storage = new BattleProgressStorage(store, profile);
        storage.SaveBattleConfig("Small", "Small", Nation.Red, 0, -1);
        var summary = new Stub<IEndGameController>();
        var reward = new VictoryRewardSaver(Config(), profile,
            new Stub<IExperienceRewardProvider>().With(nameof(IExperienceRewardProvider.totalExperienceEarned), 40).Object);
        var victory = new VictoryModel(reward, summary.Object, storage, new Stub<IEndGameTracker>().Object, Config());
        victory.OnUserLeftWonBattle += () => throw new InvalidOperationException("listener");
        var influence = profile.influencePointsTotal;

        victory.LeaveBattle();
        victory.LeaveBattle();

        Assert.Equal((influence + 250, 40, 40),
            (profile.influencePointsTotal, profile.experience, profile.GetCountryExperience(Nation.Red)));
        Assert.True(profile.IsMissionCompleted("Small", Nation.Red, 1) && profile.IsMissionUnlocked("Small", Nation.Red, 2)
            && profile.startTutorialCompleted);
        Assert.False(storage.hasProgress);
        Assert.Equal([nameof(IEndGameController.Show)], summary.Calls);
    }

    /// <summary>Nobody waits when the player asked for the window in order to leave.</summary>
    [Theory]
    [InlineData(true, true, "continued")]
    [InlineData(false, true, "left")]
    [InlineData(true, false, "left")]
    public void A_victory_whose_window_cannot_be_filled_leads_on(bool canContinue, bool isWaitedFor, string end)
    {
        using var errors = new LoggedErrors();
        var windows = new ScriptedWindows();
        windows.Add(new Stub<IVictoryView>().Do(nameof(IVictoryView.Show), Throw).Object);
        var ends = new List<string>();
        var model = new Stub<IVictoryModel>().Do(nameof(IVictoryModel.LeaveBattle), () => ends.Add("left"));

        new VictoryController(windows, model.Object).Show(canContinue, isWaitedFor ? () => ends.Add("continued") : null);

        Assert.Equal([end], ends);
    }

    [Fact]
    public void Errors_in_the_message_and_the_summary_of_a_battle_do_not_keep_the_player_in_it()
    {
        using var errors = new LoggedErrors();
        var windows = new ScriptedWindows();
        windows.Add(new Stub<IEndGameView>().Do(nameof(IEndGameView.Show), Throw).Object);
        var exit = new Stub<IEndGameModel>();
        var summary = new EndGameController(windows, exit.Object);
        var message = new Stub<IDefeatModel>().Do(nameof(IDefeatModel.GetDefeatMessage), Throw);

        new DefeatController(new Dialogs(), summary, message.Object).Show();

        Assert.Equal([nameof(IEndGameModel.GetInfo), nameof(IEndGameModel.LeaveBattle)], exit.Calls);
    }

    [Fact]
    public void A_victory_that_cannot_be_paid_is_left_and_stays_stored()
    {
        using var errors = new LoggedErrors();
        var reward = new Stub<IVictoryRewardSaver>().Do(nameof(IVictoryRewardSaver.SaveReward), Throw);
        var storage = new Stub<IBattleProgressStorage>();
        var summary = new Stub<IEndGameController>();

        new VictoryModel(reward.Object, summary.Object, storage.Object, new Stub<IEndGameTracker>().Object, Config())
            .LeaveBattle();

        Assert.Equal([nameof(IEndGameController.Show)], summary.Calls);
        Assert.Empty(storage.Calls);
    }

    [Fact]
    public void What_is_earned_after_a_defeat_is_neither_booked_nor_told()
    {
        var user = new Stub<IPlayer>().With(nameof(IPlayer.country), new Stub<ICountry>().With(nameof(ICountry.id), Nation.Red).Object);
        var fights = new Stub<IBattleCommandsQueue>();
        var tasks = new Stub<IActiveSpecialTaskController>();
        var tracker = new Stub<IEndGameTracker>();
        var experience = new ExperienceRewardProvider(user.Object, fights.Object, tasks.Object);
        var profile = new UserProfile(new LocalDisk(new Store()));
        _ = new AfterDefeatProgressCleaner(new Stub<IBattleProgressStorage>().Object, profile, experience, tracker.Object);
        void Earn()
        {
            fights.Raise(nameof(IBattleCommandsQueue.OnCommandPerformed), Kill(experience: 14));
            tasks.Raise(nameof(IActiveSpecialTaskController.OnTaskCompleted), "task", 35);
        }

        Earn();
        tracker.Raise(nameof(IEndGameTracker.OnDefeat));
        Earn();

        Assert.Equal((49, 49), (profile.experience, experience.totalExperienceEarned));
    }

    private static void Throw() => throw new InvalidOperationException("test");

    private static IBattleCommandsExecutionResult Kill(int experience)
    {
        var killed = new KilledUnit(TroopsUnitType.Tanks, TroopsBranch.Land, Nation.Blue, Nation.Red, Place.BlueBorder, experience);
        var combat = new Stub<IBetweenTroopsCombatResult>().With(nameof(IBetweenTroopsCombatResult.killedUnits), new[] { killed });
        return new Stub<IBattleCommandsExecutionResult>().With(nameof(IBattleCommandsExecutionResult.combat), combat.Object).Object;
    }

    private static IBattleConfig Config()
    {
        var mission = new Stub<IBattleMissionInfo>().With(nameof(IBattleMissionInfo.missionIndex), 1)
            .With(nameof(IBattleMissionInfo.reward), 250)
            .With(nameof(IBattleMissionInfo.unlockableTasksIndexes), new[] { 2 });
        return new Stub<IBattleConfig>().With(nameof(IBattleConfig.selectedScenarioId), "Small")
            .With(nameof(IBattleConfig.userCountryId), Nation.Red).With(nameof(IBattleConfig.task), mission.Object).Object;
    }
}
