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
        var victory = new VictoryModel(reward, summary.Object, storage, new Stub<IEndGameTracker>().Object, Config(),
            new KeysAsTexts());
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

    private static IBattleConfig Config()
    {
        var mission = new Stub<IBattleMissionInfo>().With(nameof(IBattleMissionInfo.missionIndex), 1)
            .With(nameof(IBattleMissionInfo.reward), 250)
            .With(nameof(IBattleMissionInfo.unlockableTasksIndexes), new[] { 2 });
        return new Stub<IBattleConfig>().With(nameof(IBattleConfig.selectedScenarioId), "Small")
            .With(nameof(IBattleConfig.userCountryId), Nation.Red).With(nameof(IBattleConfig.task), mission.Object).Object;
    }
}
