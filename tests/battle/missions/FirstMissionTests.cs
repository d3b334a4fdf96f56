using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class FirstMissionTests
{
    /// <summary>Whoever presses the brass button on every screen gets this mission, and does not know the rules yet.</summary>
    [Fact]
    public void A_newcomer_who_only_stands_firm_nearly_always_wins_it() => Assert.InRange(Enumerable.Range(1, 8).Count(IsWonWithoutOrders), 7, 8);

    private static bool IsWonWithoutOrders(int seed)
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France), seed: seed);
        game.WaitForWindow(nameof(BattleHudWidget));
        var (battle, tracker) = (game.Get<IBattle>(), game.Get<IEndGameTracker>());
        while (battle.turnNumber < 10 && !tracker.userWonBattle && !tracker.userFailedBattle)
        {
            battle.userPlayer.FinishMoves();
            game.WaitUntil(() => battle.currentPlayer == battle.userPlayer, "all computer players have moved");
        }
        return tracker.userWonBattle;
    }
}
