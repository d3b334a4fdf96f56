using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ArmyTests
{
    [Fact]
    public void Units_stand_by_branch_and_type_and_leave_when_they_die()
    {
        using var battle = new SmallBattlePlan()
            .Put(1, TroopsUnitType.Bomber, Place.RedBorder).Put(1, TroopsUnitType.Tanks, Place.RedBorder)
            .Put(2, TroopsUnitType.Infantry, Place.RedBorder)
            .Begin();
        var troops = battle.Battle.GetProvinceTroops(Place.RedBorder)!;
        Assert.Equal([TroopsUnitType.Infantry, TroopsUnitType.Infantry, TroopsUnitType.Tanks, TroopsUnitType.Bomber],
            battle.UnitsAt(Place.RedBorder).Select(unit => unit.type));

        var tanks = troops.GetUnitAt(2, TroopsBranch.Land);
        tanks.ApplyDamage(34);
        Assert.True(troops.HasUnit(tanks));
        tanks.ApplyDamage(1);
        Assert.False(troops.HasUnit(tanks));
    }

    [Fact]
    public void Moving_everybody_away_leaves_an_empty_place()
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Begin();

        battle.Reds.army.MoveUnits(Place.RedBorder, Place.Marsh, battle.UnitsAt(Place.RedBorder));

        Assert.True(battle.Reds.army.GetTroopsAt(Place.RedBorder)!.empty);
        Assert.Equal(2, battle.Reds.army.GetTroopsAt(Place.Marsh)!.GetUnitsTotal(TroopsBranch.Land));
        Assert.Equal(170, battle.Reds.army.GetTroopsPower());
    }

    [Theory]
    [InlineData("moving idle", TroopsUnitState.WaitingForMove)]
    [InlineData("idle locked", TroopsUnitState.Idle)]
    [InlineData("used locked", TroopsUnitState.UsedInTurn)]
    [InlineData("locked locked", TroopsUnitState.Locked)]
    public void A_branch_shows_one_state_for_all(string states, TroopsUnitState expected)
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        foreach (var (unit, state) in battle.UnitsAt(Place.RedBorder).Zip(states.Split(' ')))
            SetState(unit, state);

        Assert.Equal(expected, battle.Battle.GetProvinceTroops(Place.RedBorder)!.GetUnitsState(TroopsBranch.Land));
    }

    [Fact]
    public void A_unit_moves_as_often_as_it_can_then_rests()
    {
        using var battle = new SmallBattlePlan().Put(1, TroopsUnitType.Tanks, Place.RedBorder)
            .Put(1, TroopsUnitType.Tanks, Place.BlueBorder).Begin();
        var ours = battle.UnitsAt(Place.RedBorder)[0];
        var theirs = battle.UnitsAt(Place.BlueBorder)[0];

        ours.SetMoved();
        Assert.Equal((TroopsUnitState.Idle, 1), (ours.state, ours.movePoints));
        ours.SetMoved();
        theirs.SetLocked();
        Assert.Equal((TroopsUnitState.Locked, TroopsUnitState.UsedInTurn), (ours.state, theirs.state));

        battle.EndTurn();
        Assert.Equal((TroopsUnitState.Idle, 2, 85), (ours.state, ours.movePoints, ours.os));
        battle.EndTurn();
        battle.EndTurn();
        Assert.Equal(100, ours.os);
    }

    private static void SetState(IPlayerArmyTroopsUnit unit, string state)
    {
        if (state == "moving")
            unit.SetBusy(true);
        if (state is "used" or "locked")
            unit.SetLocked();
        if (state == "used")
            unit.WaitForTurnEnd();
    }
}
