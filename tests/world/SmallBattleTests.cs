using MapRoom.Tests.Kit;

namespace MapRoom.Tests.World;

public class SmallBattleTests
{
    [Fact]
    public void Begins()
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        Assert.Equal(2, battle.UnitsAt(Place.RedBorder).Count);
        battle.EndTurn();
        Assert.Equal(2, battle.Battle.turnNumber);
        Assert.Equal(30, battle.Reds.availableResources);
    }
}
