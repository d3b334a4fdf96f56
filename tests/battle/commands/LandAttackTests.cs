using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class LandAttackTests
{
    /// <summary>
    /// Two infantry against one. Attackers take 26 - 6 = 20: 10 on a random one, then 5 each.
    /// The defender takes 52 - 1.3 * 3 = 48, more than the 35 that it has.
    /// </summary>
    [Fact]
    public void Winners_move_in()
    {
        var plan = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Put(1, TroopsUnitType.Infantry, Place.BlueBorder);
        plan.Dice.Then(0, 0, 0, 0).Then(0).Then(0);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        var result = battle.Apply().Single();

        Assert.True(result.combat!.aggressorWin);
        Assert.Equal(Nation.Red, battle.OwnerOf(Place.BlueBorder));
        Assert.Equal([70, 80], battle.HealthAt(Place.BlueBorder).Order());
        Assert.Empty(battle.UnitsAt(Place.RedBorder));
        Assert.All(battle.UnitsAt(Place.BlueBorder), unit => Assert.Equal(TroopsUnitState.Locked, unit.state));
    }

    /// <summary>
    /// <code>
    ///                         soft attack   hard attack   soft defence   tank defence
    /// attack: infantry, tanks      78            34             3              9
    /// support: motorised           38            22             5              0
    /// defence: 2 infantry,        104            38             6              9
    ///          tanks, artillery
    /// to soft attackers  0.9 * 104 - 1.1 * 8 = 84.8, 85: infantry takes its last 35, motorised 8 and its last 27
    /// to soft defenders  0.8 * 116 - 1.3 * 6 = 85.0, 85: one takes 35, the other 8 and its last 27
    /// to attacking tanks 1.0 * 38  - 1.0 * 9 = 29: 85 - 15 - 14 = 56
    /// to defending tanks 0.8 * 56  - 1.3 * 9 = 33.1, 33: 85 - 17 - 16 = 52
    /// </code>
    /// Tanks weigh 2.45 for each point, so 56 of them beat 52. The artillery cannot flee.
    /// </summary>
    [Fact]
    public void Supports_tanks_and_artillery_fight_apart()
    {
        var plan = new SmallBattlePlan()
            .Put(1, TroopsUnitType.Infantry, Place.RedBorder).Put(1, TroopsUnitType.Tanks, Place.RedBorder)
            .Put(1, TroopsUnitType.Motorized, Place.RedCapital)
            .Put(2, TroopsUnitType.Infantry, Place.BlueBorder).Put(1, TroopsUnitType.Tanks, Place.BlueBorder)
            .Put(1, TroopsUnitType.FieldArtillery, Place.BlueBorder);
        plan.Dice.Then(1, 2, 0, 2).Then(0, 0).Then(0).Then(1, 0).Then(0);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedCapital, Place.BlueBorder);

        var combat = battle.Apply().Single().combat!;

        Assert.Equal([56], battle.HealthAt(Place.BlueBorder));
        Assert.Equal([52], battle.HealthAt(Place.BlueCapital));
        Assert.Equal(7, combat.participantsCount);
        Assert.Equal(
            [
                (TroopsUnitType.Infantry, Nation.Red, Place.RedBorder), (TroopsUnitType.Motorized, Nation.Red, Place.RedCapital),
                (TroopsUnitType.Infantry, Nation.Blue, Place.BlueBorder), (TroopsUnitType.Infantry, Nation.Blue, Place.BlueBorder),
                (TroopsUnitType.FieldArtillery, Nation.Blue, Place.BlueBorder),
            ],
            combat.killedUnits.Select(unit => (unit.unitType, unit.ownerCountryId, unit.provinceId)));
    }

    /// <summary>Neither would win alone. The province is taken once, and both move in.</summary>
    [Fact]
    public void Two_attacks_on_a_province_are_one_fight()
    {
        using var battle = CreateHarmlessFight(attackers: 2, defenders: 3,
            plan => plan.Give(Place.GreenCapital, Nation.Red).Put(2, TroopsUnitType.Infantry, Place.GreenCapital));

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Attack, Place.GreenCapital, Place.BlueBorder);
        var moves = battle.Apply().Single().relocations!;

        Assert.Equal(
            [(Place.RedBorder, true, Nation.Blue), (Place.GreenCapital, false, Nation.Red)],
            moves.Select(move => (move.fromProvinceId, move.toProvinceOccupied, move.occupiedProvinceOwnerId)));
        Assert.Equal(4, battle.UnitsAt(Place.BlueBorder).Count);
    }

    /// <summary>The only attacker has one point left, and falls.</summary>
    [Fact]
    public void Supports_alone_win_the_fight_but_not_the_province()
    {
        using var battle = new SmallBattlePlan()
            .Put(1, TroopsUnitType.Infantry, Place.RedBorder).Put(3, TroopsUnitType.Tanks, Place.RedCapital)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder).Begin();
        battle.UnitsAt(Place.RedBorder)[0].ApplyDamage(34);

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedCapital, Place.BlueBorder);
        var result = battle.Apply().Single();

        Assert.True(result.combat!.aggressorWin);
        Assert.Empty(result.relocations!);
        Assert.Equal((Nation.Blue, 0), (battle.OwnerOf(Place.BlueBorder), battle.UnitsAt(Place.BlueBorder).Count));
    }

    [Fact]
    public void Equal_forces_defend_the_province()
    {
        using var battle = CreateHarmlessFight(attackers: 1, defenders: 1);
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        var result = battle.Apply().Single();

        Assert.False(result.combat!.aggressorWin);
        Assert.Null(result.relocations);
        Assert.Equal(Nation.Blue, battle.OwnerOf(Place.BlueBorder));
        Assert.True(battle.Get<IDefensedProvincesProvider>().ProvinceHasBeenDefended(Place.BlueBorder, Place.RedBorder, Nation.Red));
    }

    [Fact]
    public void The_healthiest_find_places_when_others_must_die()
    {
        using var battle =
            CreateHarmlessFight(attackers: 12, defenders: 3, plan => plan.Put(10, TroopsUnitType.Infantry, Place.BlueCapital));
        var defenders = battle.UnitsAt(Place.BlueBorder);
        defenders[0].ApplyDamage(25);
        defenders[1].ApplyDamage(10);
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        var combat = battle.Apply().Single().combat!;

        Assert.Equal([75, 85], [defenders[1].os, defenders[2].os]);
        Assert.Equal(12, battle.UnitsAt(Place.BlueCapital).Count);
        Assert.False(defenders[0].alive);
        Assert.Equal((Place.BlueCapital, 2), (combat.retreats!.Single().toProvinceId, combat.retreats!.Single().relocatedTypes.Count));
    }

    [Fact]
    public void Beaten_troops_break_through_into_empty_enemy_land()
    {
        using var battle = CreateHarmlessFight(attackers: 3, defenders: 2, plan => plan.Give(Place.BlueCapital, Nation.Red));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        var retreat = battle.Apply().Single().combat!.retreats!.Single();

        Assert.Equal((Place.BlueCapital, true, Nation.Red),
            (retreat.toProvinceId, retreat.toProvinceOccupied, retreat.occupiedProvinceOwnerId));
        Assert.Equal(Nation.Blue, battle.OwnerOf(Place.BlueCapital));
        Assert.Equal(2, battle.UnitsAt(Place.BlueCapital).Count);
    }

    [Fact]
    public void Aircraft_are_lost_with_their_province()
    {
        using var battle = CreateHarmlessFight(attackers: 2, defenders: 0, plan => plan.Put(3, TroopsUnitType.Bomber, Place.BlueBorder));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        var combat = battle.Apply().Single().combat!;

        Assert.Equal(3, combat.killedUnits.Count);
        Assert.Equal(5, combat.participantsCount);
        Assert.Equal(2, battle.UnitsAt(Place.BlueBorder).Count);
    }

    /// <summary>Units that do no damage, so that only their number counts.</summary>
    private static SmallBattle CreateHarmlessFight(int attackers, int defenders, Action<SmallBattlePlan>? change = null)
    {
        var plan = new SmallBattlePlan().Put(attackers, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(defenders, TroopsUnitType.Infantry, Place.BlueBorder);
        plan.ChangeUnits(unit => unit with { softAttack = 0, hardAttack = 0 });
        change?.Invoke(plan);
        return plan.Begin();
    }
}
