using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class SeaTests
{
    /// <summary>
    /// <code>
    /// to the destroyers   0.9 * 46 - 1.1 * 12 = 28.2: 14 each
    /// to the cruiser      0.7 * 52 - 1.3 * 10 = 23.4: 85 - 23 = 62
    /// force               1.2 * 142 = 170.4 against 2.2 * 62 = 136.4
    /// </code>
    /// </summary>
    [Fact]
    public void Beaten_ships_leave_for_neutral_water()
    {
        var plan = new SmallBattlePlan()
            .Give(Place.WestSea, Nation.Red).Put(2, TroopsUnitType.Destroyer, Place.WestSea)
            .Give(Place.MiddleSea, Nation.Blue).Put(1, TroopsUnitType.Cruiser, Place.MiddleSea);
        plan.Dice.Then(1, 3);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Attack, Place.WestSea, Place.MiddleSea, TroopsBranch.Navy);

        battle.Apply();

        Assert.Equal([71, 71], battle.HealthAt(Place.MiddleSea));
        Assert.Equal([62], battle.HealthAt(Place.EastSea));
        Assert.Equal((Nation.Red, Nation.Blue), (battle.OwnerOf(Place.MiddleSea), battle.OwnerOf(Place.EastSea)));
        Assert.True(battle.Battle.IsNeutralWaterProvince(Place.WestSea));
    }

    [Fact]
    public void A_fleet_takes_the_sea_it_sails_to_and_gives_up_the_one_it_leaves()
    {
        using var battle = new SmallBattlePlan().Give(Place.WestSea, Nation.Red).Put(2, TroopsUnitType.Destroyer, Place.WestSea).Begin();
        var ships = battle.UnitsAt(Place.WestSea);
        battle.Order(BattleCommandType.Relocate, Place.WestSea, Place.MiddleSea, [ships[0]]);
        battle.Apply();
        Assert.Equal((Nation.Red, Nation.Red), (battle.OwnerOf(Place.WestSea), battle.OwnerOf(Place.MiddleSea)));

        battle.Order(BattleCommandType.Relocate, Place.WestSea, Place.MiddleSea, [ships[1]]);
        var relocation = battle.Apply().Single().relocations!.Single();

        Assert.Equal((false, Nation.Red), (relocation.toProvinceOccupied, relocation.occupiedProvinceOwnerId));
        Assert.True(battle.Battle.IsNeutralWaterProvince(Place.WestSea));
        Assert.Equal(90, battle.Reds.readiness);
    }

    [Fact]
    public void A_landing_takes_a_province_or_falls_back()
    {
        using var battle = new SmallBattlePlan()
            .Put(12, TroopsUnitType.Infantry, Place.BlueBorder).Put(12, TroopsUnitType.Infantry, Place.BluePort)
            .ChangeUnits(unit => unit with { softAttack = 0, hardAttack = 0 }).Begin();

        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(3, TroopsUnitType.Infantry));
        battle.Apply();
        Assert.Equal((Nation.Red, 3), (battle.OwnerOf(Place.BlueCapital), battle.UnitsAt(Place.BlueCapital).Count));

        List<IPlayerArmyTroopsUnit> beaten =
            [.. battle.Recruit(1, TroopsUnitType.Tanks), .. battle.Recruit(1, TroopsUnitType.FieldArtillery)];
        battle.Order(BattleCommandType.Attack, -1, Place.BlueBorder, beaten);
        var combat = battle.Apply().Single().combat!;
        Assert.False(combat.aggressorWin);
        Assert.Equal(Place.BlueCapital, combat.landingTroopsRetreat!.Single().toProvinceId);
        Assert.Contains(beaten[0], battle.UnitsAt(Place.BlueCapital));
        Assert.Equal(TroopsUnitType.FieldArtillery, combat.killedUnits.Single().unitType); // it has no province to stay in
    }
}
