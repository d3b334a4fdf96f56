using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class HudNumbersTests
{
    [Theory]
    [InlineData(1, "01/09/1939")]
    [InlineData(2, "15/09/1939")]
    [InlineData(27, "30/08/1940")]
    public void A_turn_lasts_two_weeks(int turn, string expected)
    {
        var battle = new Stub<IBattle>().With(nameof(IBattle.turnNumber), turn);
        Assert.Equal(expected, new BattleStateInfo(battle.Object, new DateTime(1939, 9, 1)).turnDate);
    }

    [Fact]
    public void Resources_change_in_step_with_the_replay()
    {
        var user = new Stub<IPlayer>();
        var cinema = new Stub<ICinema>();
        var panel = new Stub<IBattleHudInfoPanel>();
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        var producer = new HudCounterMovieClipProducer(battle.Object, panel.Object, new Stub<IEndGameTracker>().Object, cinema.Object);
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
