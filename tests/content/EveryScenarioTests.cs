using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

[Collection("Screens")]
public sealed class EveryScenarioTests
{
    [Theory]
    [InlineData("Tutorial", 34)]
    [InlineData("Europe1939", 10)]
    [InlineData("Europe1941", 15)]
    [InlineData("Europe1944", 32)]
    public void Its_battle_begins_and_turns_pass(string scenario, int country)
    {
        using var game = new TestedGame(battle: new BattleStart(scenario, country));
        game.WaitForWindow("BattleHudWidget", 60);
        var battle = game.Get<IBattle>();
        for (var turn = 2; turn <= 4; turn++)
        {
            battle.userPlayer.FinishMoves();
            game.WaitUntil(() => battle.turnNumber == turn, $"turn {turn} begins", 600);
        }
    }
}
