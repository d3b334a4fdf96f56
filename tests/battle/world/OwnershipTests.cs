using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class OwnershipTests
{
    [Fact]
    public void A_conquered_province_costs_its_owner_the_troops_there()
    {
        using var battle = new SmallBattlePlan().Put(3, TroopsUnitType.Infantry, Place.BlueBorder).Begin();
        var changes = Listen(battle);

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);

        Assert.Equal([(Nation.Blue, Nation.Red, Place.BlueBorder)], changes);
        Assert.Null(battle.Blues.army.GetTroopsAt(Place.BlueBorder));
        Assert.Equal(Nation.Red, battle.Battle.GetProvinceOwnerId(Place.BlueBorder));
        Assert.Empty(battle.UnitsAt(Place.BlueBorder));
    }

    [Fact]
    public void Taking_ones_own_province_changes_nothing()
    {
        using var battle = new SmallBattlePlan().Put(3, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        var changes = Listen(battle);

        battle.Battle.OccupyProvince(Place.RedBorder, battle.Reds);

        Assert.Empty(changes);
        Assert.Equal(3, battle.UnitsAt(Place.RedBorder).Count);
    }

    [Fact]
    public void The_last_land_province_takes_the_seas_with_it()
    {
        using var battle = new SmallBattlePlan().Begin();
        battle.Battle.OccupyProvince(Place.EastSea, battle.Greens);
        battle.Battle.OccupyProvince(Place.GreenPort, battle.Reds);
        var changes = Listen(battle);
        var freed = new List<int>();
        battle.Get<IDestroyedCountriesSeas>().OnSeaFreed += freed.Add;

        battle.Battle.OccupyProvince(Place.GreenCapital, battle.Reds);

        Assert.True(battle.Greens.isDestroyed);
        Assert.Equal([(Nation.Green, -1, Place.EastSea), (Nation.Green, Nation.Red, Place.GreenCapital)], changes);
        Assert.Equal([Place.EastSea], freed);
        Assert.True(battle.Battle.IsNeutralWaterProvince(Place.EastSea));
    }

    [Fact]
    public void Troops_from_nowhere_have_an_owner_too()
    {
        using var battle = new SmallBattlePlan().Begin();

        battle.Reds.FinishMoves();

        Assert.Equal(Nation.Blue, battle.Battle.GetProvinceOwnerId(-1));
        Assert.Equal(Nation.Guerrillas, battle.Battle.GetProvinceOwnerId(-2));
    }

    [Theory]
    [InlineData(Nation.Red, Nation.Blue, true, true)]
    [InlineData(Nation.Red, Nation.Green, true, true)]
    [InlineData(Nation.Blue, Nation.Green, false, false)]
    [InlineData(Nation.Red, Nation.Red, false, false)]
    [InlineData(Nation.Red, Nation.Neutral, false, false)]
    [InlineData(Nation.Ocean, Nation.Red, false, false)]
    [InlineData(Nation.Guerrillas, Nation.Green, true, true)]
    [InlineData(Nation.Guerrillas, Nation.Neutral, false, false)]
    [InlineData(Nation.Guerrillas, Nation.Guerrillas, false, false)]
    public void Who_may_attack_whom(int one, int other, bool canAttack, bool areEnemies)
    {
        using var battle = new SmallBattlePlan().Allied(Nation.Blue, Nation.Green).AtPeace().AtWar(Nation.Red, Nation.Blue).Begin();

        Assert.Equal((canAttack, areEnemies),
            (battle.Battle.CanCountriesAttackEachOther(one, other), battle.Battle.AreInEnemiesRelations(one, other)));
    }

    [Fact]
    public void Distances_are_measured_on_the_ground_and_ranges_include_their_edge()
    {
        using var battle = new SmallBattlePlan().Begin();

        Assert.Equal(2, battle.Battle.GetWorldDistanceBetween(Place.RedPort, Place.RedCapital));
        Assert.Equal([Place.RedCapital, Place.WestSea], battle.Battle.GetProvincesWithinRange(Place.RedPort, 2));
        Assert.Empty(battle.Battle.GetProvincesWithinRange(Place.RedPort, 0));
    }

    private static List<(int, int, int)> Listen(SmallBattle battle)
    {
        var changes = new List<(int, int, int)>();
        battle.Battle.OnProvinceOwnerChanged += (oldOwner, newOwner, province) => changes.Add((oldOwner, newOwner, province));
        return changes;
    }
}
