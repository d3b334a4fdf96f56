using MapRoom.Engine.Storage;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class EuropeBattleTests
{
    [Fact]
    public void A_battle_of_Europe_stands()
    {
        var store = new Store();
        new BattleProgressStorage(store, new Stub<IProfile>().Object).SaveBattleConfig("Europe", "Europe1939", 2, 0, -1);
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        using var game = new TestedGame(store);
        game.WaitUntil(() => game.TopWindow == "BattleHudWidget", "battle", 60);
    }
}
