using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class HudNumbersTests
{
    [Theory]
    [InlineData("en", 1, "01/09/1939")]
    [InlineData("en", 2, "15/09/1939")]
    [InlineData("ru", 27, "30.08.1940")]
    public void A_turn_lasts_two_weeks(string language, int turn, string expected)
    {
        var texts = new TextBook(new ContentFolder(Folders.Content));
        texts.SetLanguage(language);
        var battle = new Stub<IBattle>().With(nameof(IBattle.turnNumber), turn);
        Assert.Equal(expected, new BattleStateInfo(battle.Object, new DateTime(1939, 9, 1), new LocalizationInterpreter(texts)).turnDate);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.01f, 1)]
    [InlineData(1.99f, 1)]
    [InlineData(100, 100)]
    public void Only_a_country_that_surrenders_shows_no_readiness(float readiness, int shown)
    {
        var user = new Stub<IPlayer>().With(nameof(IPlayer.readiness), readiness);
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        Assert.Equal(shown, new BattleStateInfo(battle.Object, default, new KeysAsTexts()).userReadiness);
    }

    [Fact]
    public void Resources_change_in_step_with_the_replay()
    {
        var user = new Stub<IPlayer>();
        var cinema = new Stub<ICinema>();
        var panel = new Stub<IBattleHudInfoPanel>();
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        var producer = new HudCounterMovieClipProducer(battle.Object, panel.Object, new Stub<IEndGameTracker>().Object,
            new Stub<IActiveSpecialTaskController>().Object, cinema.Object);
        IMovieClip? clip = null;
        producer.OnMovieClipCreated += created => clip = created;
        cinema.With(nameof(ICinema.hasPendingClips), true);
        user.Raise(nameof(IPlayer.OnResourcesAmountChanged));
        Assert.Empty(panel.Calls);
        clip!.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null);
        Assert.Single(panel.Calls);
        cinema.With(nameof(ICinema.hasPendingClips), false);
        user.Raise(nameof(IPlayer.OnResourcesAmountChanged));
        Assert.Equal(2, panel.Calls.Count);
    }
}
