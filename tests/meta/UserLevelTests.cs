using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

[Collection("Screens")]
public sealed class UserLevelTests : IDisposable
{
    private const string Window = nameof(UserLevelUpConfirmationWidget), Plate = nameof(UserLevelMainMenuItem);

    private readonly Store _store = new();
    private TestedGame _game = null!;

    private IProfile Profile => _game.Get<IProfile>();

    [Theory]
    [InlineData(1, 0, 0f)]
    [InlineData(3, 179, 179 / 180f)]
    [InlineData(25, 9999, 0f)]
    public void Without_a_level_due_the_menu_only_shows_the_progress(int level, int experience, float progress)
    {
        StartWith(level, experience);

        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        AssertPlateShows(level, progress);
        var isCompleted = false;
        new LevelUpAction(_game.Get<IUserLevelProvider>()).Perform(() => isCompleted = true);
        Assert.True(isCompleted);
    }

    [Fact]
    public void A_level_is_offered_until_its_reward_is_taken_and_pays_once()
    {
        StartWith(level: 1, experience: 1300);
        _game.Press(Key.Escape);
        Assert.Equal(["2", "New level", "Reward", "80", "Influence points", "40", "Credits", "10", "Gold", "Collect"],
            _game.TextsOf(Window));
        AssertPlateShows(level: 1, progress: 1);

        Restart();
        _game.Click(Window + "/take");
        AssertPlateShows(level: 2, progress: 0);
        Assert.Equal("40", _game.TextOf("MetaResourcesItem/creditsLabel"));

        Restart();
        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        Assert.Equal((5080, 40, 10, 2), (Profile.influencePointsTotal, Profile.creditsTotal, Profile.goldTotal, Profile.userLevel));
    }

    [Fact]
    public void The_credits_of_the_second_and_third_level_buy_the_last_scenario()
    {
        StartWith(level: 1, experience: 10);
        _game.Click(Window + "/take");
        StartWith(level: 2, experience: 140);
        Assert.False(_game.IsShown(Window + "/goldRewardPanel"));
        _game.Click(Window + "/take");
        Assert.False(Profile.IsScenarioUnlocked("Europe1944"));

        _game.Get<IScenarioModel>().TryBuyScenario("Europe1944");
        _game.Click("QuestionDialog/yes");

        Assert.Equal((true, 0), (Profile.IsScenarioUnlocked("Europe1944"), Profile.creditsTotal));
    }

    [Fact]
    public void A_replaced_profile_refreshes_the_plate()
    {
        StartWith(level: 1, experience: 0);

        Profile.InitializeFrom(new UserProfile(new LocalDisk(new Store())) { userLevel = 2, experience = 70 }.ToBinary());

        AssertPlateShows(level: 2, progress: 0.5f);
    }

    public void Dispose() => _game.Dispose();

    private void StartWith(int level, int experience)
    {
        _ = new UserProfile(new LocalDisk(_store)) { userLevel = level, experience = experience };
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        Restart();
    }

    private void Restart()
    {
        _game?.Dispose();
        _game = new TestedGame(_store);
        _game.WaitUntil(() => _game.IsShown(Plate), "the menu is shown");
        _game.Pass(1);
    }

    private void AssertPlateShows(int level, float progress) => Assert.Equal(
        ($"{level}", progress), (_game.TextOf(Plate + "/userLevelLabel"), ((Bar)_game.ControlAt(Plate + "/userLevelProgress")).Fraction));
}
