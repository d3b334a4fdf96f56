using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class RandomOrdersTests
{
    /// <summary>Supports are rare, so a run goes on until it has seen one; after so many orders, none can be given.</summary>
    private const int MaxOrders = 20_000;

    private static readonly BattleCommandType[] Kinds =
        [BattleCommandType.Relocate, BattleCommandType.Attack, BattleCommandType.Support, BattleCommandType.Blow];

    /// <summary>The Soviet Union, France, Germany, the United Kingdom and Italy.</summary>
    private static readonly int[] Leaders = [15, 34, 10, 2, 24];

    private readonly HashSet<BattleCommandType> _orderedKinds = [];

    /// <summary>Whatever is ordered, no unit is doubled, lost on the way or left without a place.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Break_nothing(int seed)
    {
        var dice = new ScriptedRandom(seed);
        for (var orders = 0; orders < 300 || (orders < MaxOrders && _orderedKinds.Count < Kinds.Length);)
        {
            using var battle = BeginFullBattle(dice);
            var player = new RandomPlayer(battle, dice);
            for (var turn = 0; turn < 30 && !battle.Reds.isDestroyed; turn++)
            {
                player.PlayPhase();
                player.PlayPhase();
                BattleInvariants.Check(battle);
                battle.EndTurn();
            }
            orders += player.OrdersTotal;
            NoteKinds(player);
        }
        AssertEveryKindWasOrdered();
    }

    /// <summary>In a quiet Europe, and in one where everybody moves.</summary>
    [Theory]
    [InlineData(10000, false)]
    [InlineData(1000, true)]
    public void Break_nothing_in_Europe(int orders, bool withComputerPlayers)
    {
        var dice = new ScriptedRandom(7);
        for (var seed = 1; orders > 0; seed++)
        {
            using var battle = new EuropeBattle(
                Leaders[seed % Leaders.Length], seed, withComputerPlayers: withComputerPlayers,
                change: plan => RandomPlayer.AnswerIn(plan, dice));
            var player = new RandomPlayer(battle, dice);
            while (battle.Battle.turnNumber < 100 && !battle.Battle.userPlayer.isDestroyed && player.OrdersTotal < orders)
            {
                player.PlayPhase();
                player.PlayPhase();
                BattleInvariants.Check(battle);
                if (withComputerPlayers)
                    battle.LetOthersPlay();
                else
                    battle.EndTurn();
            }
            orders -= player.OrdersTotal;
            NoteKinds(player);
        }
        AssertEveryKindWasOrdered();
    }

    private void NoteKinds(RandomPlayer player) => _orderedKinds.UnionWith(player.Orders.Keys.Where(kind => player.Orders[kind] > 0));

    private void AssertEveryKindWasOrdered() => Assert.Equal(Kinds, _orderedKinds.Order());

    private static SmallBattle BeginFullBattle(ScriptedRandom dice)
    {
        var plan = new SmallBattlePlan().Give(Place.WestSea, Nation.Red).Give(Place.MiddleSea, Nation.Blue)
            .Give(Place.EastSea, Nation.Green)
            .Give(Place.GreenCapital, Nation.Red); // a support needs a second province at the front
        for (var province = Place.RedPort; province <= Place.GreenPort; province++)
        {
            for (var type = TroopsUnitType.Infantry; type <= TroopsUnitType.Fighter && province != Place.Marsh; type++)
                plan.Put(type == TroopsUnitType.Infantry ? 6 : 1, type, province);
        }
        for (var sea = Place.WestSea; sea <= Place.EastSea; sea++)
            plan.Put(4, TroopsUnitType.Destroyer, sea).Put(3, TroopsUnitType.Battleship, sea);
        RandomPlayer.AnswerIn(plan, dice);
        return plan.Begin();
    }
}
