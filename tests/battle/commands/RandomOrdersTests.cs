using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Commands;

public class RandomOrdersTests
{
    /// <summary>Whatever is ordered, no unit is doubled, lost on the way or left without a place.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void BreakNothing(int seed)
    {
        var dice = new ScriptedRandom(seed);
        for (var orders = 0; orders < 300;)
        {
            using var battle = BeginFullBattle();
            var player = new RandomPlayer(
                battle.Battle, battle.Get<IBattleCommandsCreator>(), battle.Get<IBattleCommandsQueue>(), battle.Get<IProvincesRepository>(), dice);
            for (var turn = 0; turn < 30 && !battle.Reds.isDestroyed; turn++)
            {
                player.PlayPhase();
                player.PlayPhase();
                BattleInvariants.Check(battle.Battle, battle.Get<IPlayersRepository>(), battle.Get<IProvincesRepository>());
                battle.EndTurn();
            }
            orders += player.OrdersTotal;
        }
    }

    private static SmallBattle BeginFullBattle()
    {
        var plan = new SmallBattlePlan().Give(Place.WestSea, Nation.Red).Give(Place.MiddleSea, Nation.Blue).Give(Place.EastSea, Nation.Green);
        for (var province = Place.RedPort; province <= Place.GreenPort; province++)
        {
            for (var type = TroopsUnitType.Infantry; type <= TroopsUnitType.Fighter && province != Place.Marsh; type++)
                plan.Put(type == TroopsUnitType.Infantry ? 6 : 1, type, province);
        }
        for (var sea = Place.WestSea; sea <= Place.EastSea; sea++)
            plan.Put(4, TroopsUnitType.Destroyer, sea).Put(3, TroopsUnitType.Battleship, sea);
        return plan.Begin();
    }
}
