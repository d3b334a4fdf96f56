using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class CreatorTests
{
    private BattleCommandType[] _offered = [];

    /// <summary>What is possible from one province to another, with some units on their way there already.</summary>
    [Theory]
    [InlineData(Place.RedBorder, Place.RedCapital, 0, true)]
    [InlineData(Place.RedBorder, Place.RedCapital, 3, true)]
    [InlineData(Place.RedBorder, Place.RedCapital, 4, false)] // eight are there
    [InlineData(Place.RedBorder, Place.RedPort, 0, false)] // too far
    [InlineData(Place.RedBorder, Place.BlueBorder, 11, true)]
    [InlineData(Place.RedBorder, Place.GreenPort, 0, false)]
    [InlineData(Place.RedBorder, Place.Marsh, 0, false)] // neutral land belongs to nobody who could lose it
    [InlineData(Place.RedPort, Place.BluePort, 0, true)] // by sea
    [InlineData(Place.BlueCapital, Place.BlueBorder, 0, false)]
    public void Offers_what_the_map_allows(int source, int destination, int waiting, bool isPossible)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(5, TroopsUnitType.Infantry, Place.RedBorder).Put(8, TroopsUnitType.Infantry, Place.RedCapital)
            .Put(1, TroopsUnitType.Infantry, Place.RedPort).Put(1, TroopsUnitType.Infantry, Place.BlueCapital));
        Assert.Equal(isPossible, battle.Get<IBattleCommandsCreator>().CanCreateCommand(source, destination, TroopsBranch.Land, waiting));
    }

    [Fact]
    public void Takes_the_strongest_units_that_find_room()
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(9, TroopsUnitType.Infantry, Place.RedBorder).Put(2, TroopsUnitType.Tanks, Place.RedBorder));
        battle.UnitsAt(Place.RedBorder)[0].ApplyDamage(5);

        var command = Create(battle, Place.RedBorder, Place.BlueBorder, waiting: 7)!;

        Assert.Equal(BattleCommandType.Attack, command.type);
        Assert.Equal(5, command.participants.Count);
        Assert.Equal(2, command.participants.Count(unit => unit.type == TroopsUnitType.Tanks));
        Assert.DoesNotContain(command.participants, unit => unit.os < 85);
    }

    [Theory]
    [InlineData(5, new[] { BattleCommandType.Attack, BattleCommandType.Support, BattleCommandType.Blow }, 7)]
    [InlineData(12, new[] { BattleCommandType.Support, BattleCommandType.Blow }, 9)]
    public void Asks_which_kind_is_meant(int waiting, BattleCommandType[] kinds, int units)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(9, TroopsUnitType.Infantry, Place.RedBorder).Put(3, TroopsUnitType.FieldArtillery, Place.RedBorder)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder));

        var command = Create(battle, Place.RedBorder, Place.BlueBorder, waiting)!;

        Assert.Equal(kinds, _offered);
        Assert.Equal((kinds[0], units), (command.type, command.participants.Count));
    }

    [Fact]
    public void Artillery_alone_only_strikes()
    {
        using var battle = Begin(new SmallBattlePlan().Put(3, TroopsUnitType.FieldArtillery, Place.RedBorder)
            .Put(1, TroopsUnitType.Infantry, Place.BlueBorder));
        Assert.Equal(BattleCommandType.Blow, Create(battle, Place.RedBorder, Place.BlueBorder)!.type);
    }

    /// <summary>
    /// A submarine, which has no guns, lies in the east sea; the ship beside it and who stands at the destination differ.
    /// </summary>
    [Theory]
    [InlineData(TroopsUnitType.Submarine, Place.BluePort, TroopsUnitType.Infantry, null, 0)]
    [InlineData(TroopsUnitType.Cruiser, Place.BluePort, TroopsUnitType.Infantry, BattleCommandType.Blow, 1)]
    [InlineData(TroopsUnitType.Cruiser, Place.BlueCapital, TroopsUnitType.Infantry, null, 0)] // not on this coast
    [InlineData(TroopsUnitType.Cruiser, Place.MiddleSea, TroopsUnitType.Destroyer, BattleCommandType.Attack, 2)]
    public void Ships_with_guns_strike_only_the_coast(
        TroopsUnitType ship, int destination, TroopsUnitType enemy, BattleCommandType? kind, int units)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Give(Place.EastSea, Nation.Red).Put(1, TroopsUnitType.Submarine, Place.EastSea).Put(1, ship, Place.EastSea)
            .Give(destination, Nation.Blue).Put(1, enemy, destination));

        var command = Create(battle, Place.EastSea, destination, branch: TroopsBranch.Navy);

        Assert.Equal((kind, units), (command?.type, command?.participants.Count ?? 0));
        Assert.Empty(_offered);
    }

    [Theory]
    [InlineData(TroopsUnitType.FieldArtillery, TroopsBranch.Land, null)]
    [InlineData(TroopsUnitType.Bomber, TroopsBranch.Air, BattleCommandType.Blow)]
    public void Only_aircraft_strike_the_sea(TroopsUnitType type, TroopsBranch branch, BattleCommandType? kind)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(1, type, Place.RedPort).Give(Place.WestSea, Nation.Blue).Put(1, TroopsUnitType.Destroyer, Place.WestSea));

        Assert.Equal(kind, Create(battle, Place.RedPort, Place.WestSea, branch: branch)?.type);
    }

    /// <summary>The fighter flies 3, the bomber 5; the ways are 2, 4, 4 and 6 long.</summary>
    [Theory]
    [InlineData(Place.RedPort, Place.RedCapital, new[] { TroopsUnitType.Bomber, TroopsUnitType.Fighter })]
    [InlineData(Place.RedPort, Place.RedBorder, new[] { TroopsUnitType.Bomber })]
    [InlineData(Place.RedCapital, Place.BlueBorder, new[] { TroopsUnitType.Bomber })]
    [InlineData(Place.RedPort, Place.BlueBorder, null)]
    public void Takes_the_aircraft_that_get_there(int source, int destination, TroopsUnitType[]? taken)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(1, TroopsUnitType.Bomber, source).Put(1, TroopsUnitType.Fighter, source).Put(1, TroopsUnitType.Infantry, Place.BlueBorder)
            .ChangeUnits(unit => unit with { range = unit.unitType == TroopsUnitType.Fighter ? 3 : 5 }));

        Assert.Equal(taken, Create(battle, source, destination, branch: TroopsBranch.Air)?.participants.Select(unit => unit.type).Order());
    }

    /// <summary>Twelve attack already, so that nothing but a support is left.</summary>
    [Theory]
    [InlineData(TroopsUnitType.Infantry, BattleCommandType.Support)]
    [InlineData(TroopsUnitType.Bomber, null)]
    public void Nobody_supports_an_attack_on_aircraft_alone(TroopsUnitType defender, BattleCommandType? kind)
    {
        using var battle = Begin(new SmallBattlePlan().Put(1, TroopsUnitType.Infantry, Place.RedBorder).Put(1, defender, Place.BlueBorder));

        Assert.Equal(kind, Create(battle, Place.RedBorder, Place.BlueBorder, waiting: 12)?.type);
    }

    /// <summary>Peace, the answer, whether diplomacy is on; then whether there is an attack, and a war.</summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    [InlineData(true, false, false)]
    public void An_attack_on_a_peaceful_country_starts_a_war_or_is_none(bool answer, bool isDiplomacyActive, bool isWar)
    {
        var plan = new SmallBattlePlan { Config = new SmallBattleConfig { isDiplomacyActive = isDiplomacyActive } };
        using var battle = Begin(plan.AtPeace().Put(1, TroopsUnitType.Infantry, Place.RedBorder));
        battle.Dialogs.NextAnswer = answer;

        var command = Create(battle, Place.RedBorder, Place.BlueBorder);

        Assert.Equal("diplomacy/ID_START_WAR_BY_FORCE_QUESTION", battle.Dialogs.Shown.Single());
        Assert.Equal(isWar, command != null);
        Assert.Equal(isWar, battle.Battle.AreInEnemiesRelations(Nation.Red, Nation.Blue));
        Assert.Equal(isWar ? 78 : 90, battle.Reds.readiness);
    }

    /// <summary>The Blues hold the sea between the ports. The guns could strike across it, but nobody chose that.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void An_attack_whose_war_closes_the_sea_route_is_called_off_with_the_reason(int guns)
    {
        using var battle = Begin(new SmallBattlePlan()
            .AtPeace().Put(2, TroopsUnitType.Tanks, Place.RedPort).Put(guns, TroopsUnitType.FieldArtillery, Place.RedPort)
            .Put(1, TroopsUnitType.Infantry, Place.BluePort)
            .Give(Place.MiddleSea, Nation.Blue).Put(1, TroopsUnitType.Destroyer, Place.MiddleSea)
            .ChangeUnits(unit => unit.unitType == TroopsUnitType.FieldArtillery ? unit with { range = 100 } : unit));

        Assert.Null(Create(battle, Place.RedPort, Place.BluePort));

        Assert.Equal(["diplomacy/ID_START_WAR_BY_FORCE_QUESTION", "battle/ID_SEA_ROUTE_CLOSED_BY_WAR"], battle.Dialogs.Shown);
    }

    [Fact]
    public void A_tired_country_starts_no_war()
    {
        using var battle = Begin(new SmallBattlePlan().AtPeace().Put(1, TroopsUnitType.Infantry, Place.RedBorder));
        battle.Reds.readiness = 12;
        Assert.Null(Create(battle, Place.RedBorder, Place.BlueBorder));
        Assert.Equal("diplomacy/ID_NOT_ENOUGH_READINESS_TO_START_WAR_MESSAGE", battle.Dialogs.Shown.Single());
    }

    [Fact]
    public void Allies_are_neither_entered_nor_attacked()
    {
        using var battle = Begin(new SmallBattlePlan()
            .AtPeace().Allied(Nation.Red, Nation.Blue).Put(1, TroopsUnitType.Infantry, Place.RedBorder)
                .Put(1, TroopsUnitType.Infantry, Place.BlueBorder));
        Assert.Null(Create(battle, Place.RedBorder, Place.BlueBorder));
        Assert.Equal("battle/ID_CANNOT_ATTACK_ALLY_TROOPS", battle.Dialogs.Shown.Single());
    }

    [Theory]
    [InlineData(3, true)] // fighters two and four units away
    [InlineData(1, false)]
    public void Warns_of_fighters_that_guard_the_destination(int range, bool isGuarded)
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(1, TroopsUnitType.Bomber, Place.RedBorder).Put(1, TroopsUnitType.Infantry, Place.BlueBorder)
            .Put(1, TroopsUnitType.Fighter, Place.BlueCapital).Put(1, TroopsUnitType.Fighter, Place.BluePort)
            .ChangeUnits(unit => unit.unitType == TroopsUnitType.Fighter ? unit with { range = range } : unit));
        battle.Dialogs.NextAnswer = false;

        Assert.Equal(isGuarded, Create(battle, Place.RedBorder, Place.BlueBorder, branch: TroopsBranch.Air) == null);

        Assert.Equal(isGuarded ? ["battle/ID_PATROL_FIGHTERS_WARNING"] : [], battle.Dialogs.Shown);
    }

    [Fact]
    public void Shows_where_troops_could_go()
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(1, TroopsUnitType.Infantry, Place.RedBorder).Put(1, TroopsUnitType.Bomber, Place.RedBorder)
            .Put(1, TroopsUnitType.Fighter, Place.RedBorder)
            .Put(1, TroopsUnitType.Fighter, Place.BlueCapital));
        var creator = battle.Get<IBattleCommandsCreator>();

        Assert.Equal([Place.RedCapital, Place.BlueBorder],
            creator.GetDestinationsForTroopsAt(Place.RedBorder, TroopsBranch.Land, allowedMoves: null).provincesIds);
        Assert.Equal(
            [Place.BlueBorder],
            creator.GetDestinationsForTroopsAt(Place.RedBorder, TroopsBranch.Land, [(Place.RedBorder, Place.BlueBorder)]).provincesIds);
        Assert.Equal([12, 8], creator.GetDestinationsForTroopsAt(Place.RedBorder, TroopsBranch.Air, []).ranges);
        Assert.Equal(Place.BlueCapital,
            creator.GetEnemiesProtectedAreasForTroopsAt(Place.RedBorder, TroopsBranch.Air).Single().centerProvinceId);
    }

    private static IBattleCommand? Create(
        SmallBattle battle, int source, int destination, int waiting = 0, TroopsBranch branch = TroopsBranch.Land)
    {
        var answers = new List<IBattleCommand?>();
        battle.Get<IBattleCommandsCreator>().CreateCommand(source, destination, branch, waiting, answers.Add);
        return Assert.Single(answers);
    }

    /// <summary>Where the player would choose among kinds, he takes the first.</summary>
    private SmallBattle Begin(SmallBattlePlan plan)
    {
        var selector = new Stub<ITroopsActionSelectorView>();
        selector.Do(nameof(ITroopsActionSelectorView.FillWith), (BattleCommandType[] types, Vector3 _) => _offered = types);
        selector.Do(nameof(ITroopsActionSelectorView.Show),
            () => selector.Raise(nameof(ITroopsActionSelectorView.OnActionSelected), _offered[0]));
        plan.Windows.Add(selector.Object);
        return plan.Begin();
    }
}
