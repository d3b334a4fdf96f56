using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class QueueTests
{
    [Fact]
    public void Supports_stay_as_long_as_somebody_attacks()
    {
        using var battle = new SmallBattlePlan()
            .Put(2, TroopsUnitType.Infantry, Place.RedBorder).Put(2, TroopsUnitType.Infantry, Place.RedCapital)
            .Put(2, TroopsUnitType.Infantry, Place.RedPort)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder).Begin();
        var queue = battle.Get<IBattleCommandsQueue>();
        var cancelled = new List<BattleCommandType>();
        queue.OnCommandCancelled += command => cancelled.Add(command.type);
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Attack, Place.RedCapital, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedPort, Place.BlueBorder);
        Assert.Equal(4, queue.GetUnitsTotalMovingTo(Place.BlueBorder, TroopsBranch.Land));

        queue.CancelCommandsFrom(Place.RedBorder);
        Assert.Equal(2, queue.commandsTotal);
        queue.CancelCommandsFrom(Place.RedCapital);

        Assert.Equal([BattleCommandType.Attack, BattleCommandType.Attack, BattleCommandType.Support], cancelled);
        Assert.All(battle.UnitsAt(Place.RedPort), unit => Assert.Equal(TroopsUnitState.Idle, unit.state));
    }

    [Fact]
    public void Strikes_come_first_then_relocations_then_attacks()
    {
        using var battle = new SmallBattlePlan()
            .Put(12, TroopsUnitType.Infantry, Place.RedBorder).Put(1, TroopsUnitType.Bomber, Place.RedBorder)
            .Put(1, TroopsUnitType.FieldArtillery, Place.RedBorder).Put(1, TroopsUnitType.Infantry, Place.RedCapital)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder).Put(1, TroopsUnitType.Infantry, Place.GreenCapital)
            .AtWar(Nation.Red, Nation.Green).Begin();
        var infantry = battle.UnitsAt(Place.RedBorder).Where(unit => unit.type == TroopsUnitType.Infantry).ToList();
        var artillery = battle.UnitsAt(Place.RedBorder).Where(unit => unit.IsArtillery()).ToList();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, infantry[..6]);
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.GreenCapital, artillery);
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueBorder, TroopsBranch.Air);
        battle.Order(BattleCommandType.Relocate, Place.RedCapital, Place.RedPort);
        battle.Order(BattleCommandType.Support, Place.RedBorder, Place.BlueBorder, infantry[6..]);

        var sets = battle.Apply();

        Assert.Equal(
            [Place.GreenCapital, Place.BlueBorder, Place.RedPort, Place.BlueBorder], sets.Select(set => set.commandDestinationProvince));
        Assert.Equal([Place.RedBorder, Place.RedBorder], sets[^1].commandsSourceProvinces);
    }

    [Fact]
    public void Orders_that_nobody_can_carry_out_are_cancelled()
    {
        using var battle = new SmallBattlePlan().Put(1, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        battle.Order(BattleCommandType.Support, Place.RedBorder, Place.BlueBorder);

        Assert.Empty(battle.Apply());

        Assert.Equal(0, battle.Get<IBattleCommandsQueue>().commandsTotal);
        Assert.Equal(TroopsUnitState.Idle, battle.UnitsAt(Place.RedBorder)[0].state);
    }

    [Theory]
    [InlineData(8, 12)]
    [InlineData(9, 4)]
    public void An_attack_is_cancelled_when_a_beaten_landing_leaves_it_too_little_room(int attackers, int expected)
    {
        using var battle = new SmallBattlePlan()
            .Put(12, TroopsUnitType.Infantry, Place.RedBorder)
            .Give(Place.Marsh, Nation.Red).Put(attackers, TroopsUnitType.Infantry, Place.Marsh)
            .Put(12, TroopsUnitType.Infantry, Place.BlueBorder).Put(1, TroopsUnitType.Infantry, Place.BlueCapital)
            .Give(Place.GreenCapital, Nation.Blue)
            .ChangeUnits(unit => unit with { softAttack = 0, hardAttack = 0 }).Begin();
        battle.Order(BattleCommandType.Attack, -1, Place.BlueBorder, battle.Recruit(4, TroopsUnitType.Infantry));
        battle.Order(BattleCommandType.Attack, Place.Marsh, Place.GreenCapital);

        battle.Apply();

        Assert.Equal((Nation.Red, expected), (battle.OwnerOf(Place.GreenCapital), battle.UnitsAt(Place.GreenCapital).Count));
        Assert.All(battle.UnitsAt(Place.Marsh), unit => Assert.Equal(TroopsUnitState.Idle, unit.state));
    }

    [Fact]
    public void Orders_are_carried_out_when_nobody_listens()
    {
        using var battle = new SmallBattlePlan().Put(1, TroopsUnitType.Infantry, Place.RedPort).Begin();
        var queue = battle.Get<ServiceContainer>().Create<BattleCommandsQueue>();
        queue.AddCommand(new BattleCommand(BattleCommandType.Relocate, battle.Battle, Place.RedPort, Place.RedCapital,
            battle.UnitsAt(Place.RedPort)));

        queue.ApplyCommands();

        Assert.Single(battle.UnitsAt(Place.RedCapital));
    }

    [Fact]
    public void Other_units_can_take_over_an_order()
    {
        using var battle = new SmallBattlePlan().Put(3, TroopsUnitType.Infantry, Place.RedPort).Begin();
        var units = battle.UnitsAt(Place.RedPort);
        var command = battle.Order(BattleCommandType.Relocate, Place.RedPort, Place.RedCapital, [units[0], units[1]]);
        var changed = new List<IBattleCommand>();
        battle.Get<IBattleCommandsQueue>().OnCommandParticipantsChanged += changed.Add;

        command.ReplaceParticipantsBy([units[1], units[2]]);

        Assert.Equal([command], changed);
        Assert.Equal([TroopsUnitState.Idle, TroopsUnitState.WaitingForMove, TroopsUnitState.WaitingForMove],
            units.Select(unit => unit.state));
        battle.Apply();
        Assert.Equal([units[0]], battle.UnitsAt(Place.RedPort));
    }

    /// <summary>Tanks have two moves in a turn.</summary>
    [Fact]
    public void Fast_units_move_twice()
    {
        using var battle = new SmallBattlePlan().Put(1, TroopsUnitType.Tanks, Place.RedPort).Begin();
        battle.Order(BattleCommandType.Relocate, Place.RedPort, Place.RedCapital);
        battle.Apply();
        battle.Order(BattleCommandType.Relocate, Place.RedCapital, Place.RedBorder);
        battle.Apply();
        Assert.Equal(TroopsUnitState.Locked, battle.UnitsAt(Place.RedBorder).Single().state);
    }

    [Theory]
    [InlineData(TroopsUnitType.Bomber, 2, true, 0)] // exactly as far as it flies: it may be asked for, but is not offered
    [InlineData(TroopsUnitType.Bomber, 3, true, 1)]
    [InlineData(TroopsUnitType.Bomber, 1, false, 0)]
    public void Units_without_the_range_cannot_join(TroopsUnitType type, int range, bool canChange, int offered)
    {
        using var battle = new SmallBattlePlan()
            .Put(2, type, Place.RedBorder).Put(1, TroopsUnitType.Infantry, Place.BlueBorder)
            .ChangeUnits(unit => unit with { range = range }).Begin();
        var command = battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        Assert.Equal(canChange, command.CanChangeParticipants());
        Assert.Equal(1 + offered, command.GetPossibleParticipants().Count);
    }
}
