using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

[Collection("Screens")]
public sealed class StartUpTests
{
    [Fact]
    public void A_new_player_sees_the_logo_gives_consent_once_and_reaches_the_menus()
    {
        var store = new Store();
        using (var game = new TestedGame(store))
        {
            game.Pass(0.9f);
            Assert.Null(game.TopWindow);
            game.WaitForWindow("GdrpDialog");
            Assert.Equal(0, store.Get(SplashScreen.GDPR_ACCEPTED_KEY, 0));
            game.Click("GdrpDialog/accept");
            game.WaitForWindow("LoadingWidget");
            game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the first regime runs");
        }

        using var next = new TestedGame(store);
        next.Pass(1.9f);
        Assert.Null(next.TopWindow);
        next.WaitForWindow("LoadingWidget", 1);
    }
}
