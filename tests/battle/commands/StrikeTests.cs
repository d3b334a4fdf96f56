using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class StrikeTests
{
    /// <summary>1.2 * 22 - 0.8 * 4 = 23.2: 12 and 11. Aircraft on the ground are hit like everybody else.</summary>
    [Fact]
    public void Artillery_hits_everybody_and_gets_no_answer()
    {
        var plan = new SmallBattlePlan()
            .Put(1, TroopsUnitType.FieldArtillery, Place.RedBorder)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder).Put(1, TroopsUnitType.Bomber, Place.BlueBorder)
            .ChangeUnits(unit => unit.unitType == TroopsUnitType.Bomber ? unit with { airDefence = 2 } : unit);
        plan.Dice.Then(2);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueBorder);

        var result = battle.Apply().Single();

        Assert.Equal([73, 74], battle.HealthAt(Place.BlueBorder));
        Assert.Equal([85], battle.HealthAt(Place.RedBorder));
        Assert.Equal(23, result.combat!.lostDefendersUnitsOS);
        Assert.Equal(90 - (0.008f * 23), battle.Blues.readiness, 4);
    }

    /// <summary>1.3 * (28 + 12) - 0.7 * 4 = 49.2: 25 and 24.</summary>
    [Fact]
    public void Ships_shell_the_coast_and_stay_at_sea()
    {
        var plan = new SmallBattlePlan().Give(Place.EastSea, Nation.Red)
            .Put(1, TroopsUnitType.Battleship, Place.EastSea).Put(1, TroopsUnitType.Cruiser, Place.EastSea)
            .Put(2, TroopsUnitType.Infantry, Place.BluePort);
        plan.Dice.Then(3);
        using var battle = plan.Begin();

        battle.Order(BattleCommandType.Blow, Place.EastSea, Place.BluePort, TroopsBranch.Navy);
        battle.Apply();

        Assert.Equal([60, 61], battle.HealthAt(Place.BluePort));
        Assert.Equal([85, 85], battle.HealthAt(Place.EastSea));
        Assert.Equal(Nation.Blue, battle.OwnerOf(Place.BluePort));
    }

    /// <summary>
    /// <code>
    /// patrol to bombers   1.0 * 20 - 1.0 * 14 = 6: 3 each
    /// bombers to patrol   1.0 * 6  - 1.0 * 6  = 0
    /// fire from below     1.3 * 4             = 5.2: 3 and 2
    /// bombs               1.1 * 50 - 0.9 * 4  = 51.4: 26 and 25
    /// </code>
    /// The fighters in the far port cannot reach the place.
    /// </summary>
    [Fact]
    public void Bombers_pass_the_patrol_and_fire_from_below()
    {
        var plan = new SmallBattlePlan()
            .Put(2, TroopsUnitType.Bomber, Place.RedBorder)
            .Put(2, TroopsUnitType.Infantry, Place.BlueBorder)
            .Put(1, TroopsUnitType.Fighter, Place.BlueCapital).Put(4, TroopsUnitType.Fighter, Place.BluePort)
            .ChangeUnits(unit => unit.unitType == TroopsUnitType.Fighter ? unit with { range = 3 } : unit);
        plan.Dice.Then(0, 0).Then(3, 1);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueBorder, TroopsBranch.Air);

        var combat = battle.Apply().Single().combat!;

        Assert.Equal([59, 60], battle.HealthAt(Place.BlueBorder));
        Assert.Equal([79, 80], battle.HealthAt(Place.RedBorder));
        Assert.Equal(new PatrolAirDefenders(1, 0), combat.GetPatrolUnitsFrom(Place.BlueCapital));
        Assert.Equal(default, combat.GetPatrolUnitsFrom(Place.BluePort));
    }

    [Fact]
    public void Bombers_that_fall_to_the_patrol_drop_nothing()
    {
        var plan = new SmallBattlePlan()
            .Put(1, TroopsUnitType.Bomber, Place.RedBorder).Put(1, TroopsUnitType.Infantry, Place.BlueBorder)
            .Put(12, TroopsUnitType.Fighter, Place.BlueCapital);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueBorder, TroopsBranch.Air);

        var combat = battle.Apply().Single().combat!;

        Assert.Equal([85], battle.HealthAt(Place.BlueBorder));
        Assert.Equal(TroopsUnitType.Bomber, combat.killedUnits.Single().unitType);
        Assert.True(combat.aggressorsProvincesResults.Single().troopsFullyDestroyed);
    }
}
