using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

[Collection("Screens")]
public sealed class UserLevelTests : IDisposable
{
    private const string Window = nameof(UserLevelUpConfirmationWidget), Plate = nameof(UserLevelMainMenuItem);

    private static readonly UserLevelParameters[] Levels =
        Json.Read<UserLevelUpParameters>(new ContentFolder(Folders.Content), "configs/level_up").levels;

    private readonly Store _store = new();
    private TestedGame _game = null!;

    private IProfile Profile => _game.Get<IProfile>();

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Without_a_level_due_the_menu_only_shows_the_progress(int level)
    {
        var needed = Levels[level].requiredExperience;
        StartWith(level, needed - 1);

        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        AssertPlateShows(level, progress: (needed - 1f) / needed);
        var isCompleted = false;
        new LevelUpAction(_game.Get<IUserLevelProvider>()).Perform(() => isCompleted = true);
        Assert.True(isCompleted);
    }

    [Fact]
    public void Above_the_highest_level_experience_changes_nothing()
    {
        StartWith(Levels.Length, experience: 9999);

        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        AssertPlateShows(Levels.Length, progress: 0);
    }

    [Fact]
    public void A_level_is_offered_until_its_reward_is_taken_and_pays_once()
    {
        StartWith(level: 1, experience: 1300);
        _game.Press(Key.Escape);
        var (_, points, credits, gold) = Levels[1];
        Assert.Equal(["2", "New level", "Reward", $"{points}", "Influence points", $"{credits}", "Credits", $"{gold}", "Gold", "Collect"],
            _game.TextsOf(Window));
        AssertPlateShows(level: 1, progress: 1);

        Restart();
        _game.Click(Window + "/take");
        AssertPlateShows(level: 2, progress: 0);
        Assert.Equal($"{credits}", _game.TextOf("MetaResourcesItem/creditsLabel"));

        Restart();
        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        Assert.Equal((5000 + points, credits, gold, 2),
            (Profile.influencePointsTotal, Profile.creditsTotal, Profile.goldTotal, Profile.userLevel));
    }

    [Fact]
    public void The_credits_of_some_levels_buy_the_last_scenario()
    {
        const string Scenario = "Europe1944";
        int price;
        var level = 1;
        do
        {
            StartWith(level++, experience: 9999);
            Assert.Equal(Levels[level - 1].goldReward > 0, _game.IsShown(Window + "/goldRewardPanel"));
            _game.Click(Window + "/take");
            price = _game.Get<IScenarioModel>().GetScenarioInfo(Scenario).price;
        }
        while (Profile.creditsTotal < price);
        var left = Profile.creditsTotal - price;

        _game.Get<IScenarioModel>().TryBuyScenario(Scenario);
        _game.Click("QuestionDialog/yes");

        Assert.Equal((true, left), (Profile.IsScenarioUnlocked(Scenario), Profile.creditsTotal));
    }

    [Fact]
    public void A_replaced_profile_refreshes_the_plate()
    {
        StartWith(level: 1, experience: 0);

        Profile.InitializeFrom(new UserProfile(new LocalDisk(new Store())) { userLevel = 2, experience = 7 }.ToBinary());

        AssertPlateShows(level: 2, progress: 7f / Levels[2].requiredExperience);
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
