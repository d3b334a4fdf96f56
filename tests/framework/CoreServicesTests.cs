/*
 * Exercises four small services directly, without a running game: opening web pages, fitting a
 * splash image to the screen, drawing random numbers and deciding whether the tutorial is over. A
 * headless host or stubs stand in for the outside world, so each result depends only on the values
 * given in the test.
 */
using MapRoom.Engine.Hosts;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

public sealed class CoreServicesTests
{
    [Theory]
    [InlineData("https://example.org/terms?a=1", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string url, bool isOpened)
    {
        var host = new HeadlessHost();

        new UrlOpener(host).OpenUrl(url);

        Assert.Equal(isOpened ? 1 : 0, host.OpenedPages.Count);
    }

    /// <summary>
    /// The smaller of the two scales wins. For 2560x1080 these are 0.5 and 0.67, so the image
    /// becomes 1280x540 and the spare 180 rows are split into 90 above and below. An image of
    /// 640x360 is enlarged.
    /// </summary>
    [Theory]
    [InlineData(2560, 1080, 0, 90, 1280, 540)]
    [InlineData(1000, 1000, 280, 0, 720, 720)]
    [InlineData(640, 360, 0, 0, 1280, 720)]
    public void A_logo_is_shown_whole_and_touches_two_edges(int width, int height, int left, int top, int shownWidth, int shownHeight)
    {
        var place = SplashImage.Fit(width, height, new Screen(1280, 720, device: null));

        Assert.Equal((left, top, shownWidth, shownHeight), (place.X, place.Y, place.Width, place.Height));
    }

    [Fact]
    public void Dice_stay_in_their_bounds_and_repeat_with_their_seed()
    {
        var one = new EngineRandom(5);
        var other = new EngineRandom(5);
        var draws = Enumerable.Range(0, 200).Select(_ => one.Between(2, 5)).ToArray();

        // The upper bound of whole numbers is exclusive, hence no 5.
        Assert.Equal([2, 3, 4], draws.Distinct().Order());
        Assert.Equal(draws, Enumerable.Range(0, 200).Select(_ => other.Between(2, 5)));
        // An empty range returns its lower bound.
        Assert.Equal(7, one.Between(7, 7));
        Assert.InRange(one.Between(0.5f, 0.75f), 0.5f, 0.75f);
    }

    [Theory]
    [InlineData(false, "", false)]
    [InlineData(true, "", true)]
    [InlineData(false, "Tutorial", false)]
    [InlineData(false, "Europe1939", true)]
    public void The_tutorial_is_over_once_it_is_won_or_another_battle_runs(bool isWon, string storedScenario, bool isCompleted)
    {
        var storage = new Stub<IBattleProgressStorage>()
            .With(nameof(IBattleProgressStorage.hasProgress), storedScenario != "")
            .With(nameof(IBattleProgressStorage.startedBattleScenarioId), storedScenario);
        var profile = new Stub<IProfile>().With(nameof(IProfile.startTutorialCompleted), isWon);

        var tutorial = new StartTutorial(storage.Object, profile.Object);

        Assert.Equal(isCompleted, tutorial.completed);
        // The earlier answer must hold: a started "Europe1939" still counts as completed once the
        // progress is gone.
        storage.With(nameof(IBattleProgressStorage.hasProgress), false); // as after a defeat
        Assert.Equal(isCompleted, tutorial.completed);
    }
}
