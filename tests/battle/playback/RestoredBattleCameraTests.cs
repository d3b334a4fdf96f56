using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class RestoredBattleCameraTests
{
    private const int France = 34, Strasbourg = 60;

    [Fact]
    public void A_new_battle_begins_with_a_flight_home_but_news_of_a_restored_first_turn_open_there()
    {
        var store = new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        using (var game = new TestedGame(store, battle: new BattleStart("Europe1939", France)))
        {
            game.WaitUntil(() => game.IsInBattle, "the battle has loaded");
            Assert.False(IsAtHome(game));
            game.WaitForBattle();
            Assert.True(IsAtHome(game));
            game.Get<IBattleNotificationsQueue>().AddNotification(
                "Header", "Text", NotificationImportanceType.BothOptions, justRead: false, soundName: "");
            game.Pass(0.1f);
        }

        using var restored = new TestedGame(store);
        restored.WaitForWindow("NotificationsWidget");

        Assert.True(IsAtHome(restored));
    }

    private static bool IsAtHome(TestedGame game)
    {
        var battle = game.Get<IBattle>();
        return game.Get<IMapViewCamera>().PointVisible(battle.GetProvinceBy(Strasbourg).center, screenRectOffset: 0);
    }
}
