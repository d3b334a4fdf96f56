using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. The seas lie in a row: west 10, middle 11, east 12.</summary>
public sealed class NavyTaskTests
{
    [Theory]
    [InlineData(0, "Relocate 12-11 x2")]
    [InlineData(2, "Relocate 12-11 x2")]
    [InlineData(3, null)]
    public void An_action_is_drawn_by_its_weight(int roll, string? order)
    {
        var plan = Fleets("MoveToNeighbourProvince 3", "SkipMove 1").Fleet(2, Nation.Blue, Place.EastSea);
        using var battle = plan.Begin();
        plan.Dice.Then(roll);

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    /// <summary>Without weights the last one is drawn first. The task behind must not find the fleets' list in the memory.</summary>
    [Fact]
    public void Actions_that_cannot_act_give_way_to_the_others()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "NavyTask fleet", "OccupyEmpty 100:;100")
            .WithFleetActions("SkipMove 0", "MoveToNeighbourProvince 0", "NavyBlow 0", "AttackEnemyFlotilla 0")
            .Fleet(2, Nation.Blue, Place.EastSea).Put(1, Infantry, Place.BlueBorder).Begin();

        Assert.Equal(["Relocate 12-11 x2", "Attack 4-3 x1"], battle.PlayTurn());
    }

    [Fact]
    public void An_unknown_action_is_reported_and_the_fleet_goes_without_it()
    {
        var plan = new SmallBattlePlan { MayFail = true }.WithTasks(Nation.Blue, "NavyTask fleet")
            .WithFleetActions("Nonsense 9", "MoveToNeighbourProvince 1").Fleet(2, Nation.Blue, Place.EastSea);
        using var battle = plan.Begin();

        Assert.Equal(["Relocate 12-11 x2"], battle.PlayTurn());
        Assert.Contains("there is no action 'Nonsense', and the preset 'fleet'", Assert.Single(battle.Errors), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(4, 4, 0, false)] // below 110 %
    [InlineData(5, 4, 49, true)]
    [InlineData(5, 4, 50, false)]
    [InlineData(6, 4, 74, true)]
    [InlineData(6, 4, 75, false)]
    [InlineData(9, 4, 99, true)]
    public void The_stronger_a_flotilla_is_the_likelier_it_attacks(int own, int enemies, int roll, bool attacks)
    {
        var plan = Fleets("AttackEnemyFlotilla 0").Fleet(own, Nation.Blue, Place.EastSea).Fleet(enemies, Nation.Red, Place.MiddleSea);
        using var battle = plan.Begin();
        plan.Dice.Then(0, roll); // the victim, the chance

        Assert.Equal(attacks ? [$"Attack 12-11 x{own}"] : [], battle.PlayTurn());
    }

    [Fact]
    public void Flotillas_attack_together_and_the_strongest_moves_in()
    {
        using var battle = Fleets("AttackEnemyFlotilla 1")
            .Fleet(5, Nation.Blue, Place.EastSea).Fleet(8, Nation.Blue, Place.WestSea).Fleet(6, Nation.Red, Place.MiddleSea).Begin();

        Assert.Equal(["Attack 10-11 x8", "Support 12-11 x5"], battle.PlayTurn());
    }

    /// <summary>The battleship deals 28; a rested division has 35 points to lose and keeps 2 off.</summary>
    [Theory]
    [InlineData(1, 3, "Blow 11-7 x1")]
    [InlineData(4, 2, "Blow 11-9 x1")]
    [InlineData(5, 6, "Blow 11-7 x1")] // 18 of 175
    [InlineData(6, 6, null)] // 16 of 210
    public void Ships_shell_the_coast_that_their_guns_hurt_most(int inTheMarsh, int inThePort, string? order)
    {
        using var battle = Fleets("NavyBlow 1").Give(Place.MiddleSea, Nation.Blue).Put(1, Battleship, Place.MiddleSea)
            .Give(Place.Marsh, Nation.Red).Put(inTheMarsh, Infantry, Place.Marsh)
            .Give(Place.GreenPort, Nation.Red).Put(inThePort, Infantry, Place.GreenPort).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Theory]
    [InlineData(3, 9, "Relocate 12-11 x3")]
    [InlineData(3, 10, null)] // no room
    [InlineData(4, 3, "Relocate 11-12 x3")]
    public void The_weaker_flotilla_joins_the_stronger_if_it_fits(int east, int middle, string? order)
    {
        using var battle = Fleets("JoinStrongerFlotilla 1")
            .Fleet(east, Nation.Blue, Place.EastSea).Fleet(middle, Nation.Blue, Place.MiddleSea).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Fact]
    public void A_flotilla_that_was_joined_does_not_sail_away()
    {
        var plan = Fleets("MoveToNeighbourProvince 0", "JoinStrongerFlotilla 0")
            .Fleet(2, Nation.Blue, Place.MiddleSea).Fleet(1, Nation.Blue, Place.EastSea);
        using var battle = plan.Begin();
        plan.Dice.Then(1); // the east goes first

        Assert.Equal(["Relocate 12-11 x1"], battle.PlayTurn());
    }

    [Theory]
    [InlineData("LockSeaway", Place.EastSea, "Relocate 12-11 x1")]
    [InlineData("LockSeaway", Place.MiddleSea, null)]
    [InlineData("MoveToCoastalProvince", Place.MiddleSea, "Relocate 11-10 x1")]
    [InlineData("MoveToCoastalProvince", Place.WestSea, null)] // it lies there already
    [InlineData("MoveToCoastalProvince", Place.EastSea, null)] // too far
    [InlineData("MoveToNearestCoastalProvinceDirection", Place.MiddleSea, null)]
    [InlineData("MoveToNearestPortDirection", Place.MiddleSea, null)]
    public void A_flotilla_moves_only_when_that_brings_it_where_it_wants_to_be(string action, int sea, string? order)
    {
        using var battle = Fleets($"{action} 1").Fleet(1, Nation.Blue, sea).Put(1, Infantry, Place.RedPort).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Theory]
    [InlineData(Place.RedPort, "Relocate 11-10 x1")]
    [InlineData(Place.BluePort, "Relocate 11-12 x1")]
    [InlineData(Place.RedCapital, null)] // no sea touches it
    public void A_flotilla_heads_for_the_nearest_port(int onlyPort, string? order)
    {
        var plan = Fleets("MoveToNearestPortDirection 1").Fleet(1, Nation.Blue, Place.MiddleSea);
        for (var land = Place.RedPort; land < Place.WestSea; land++)
            plan.Change(land, province => province with { port = province.provinceId == onlyPort });
        using var battle = plan.Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    private static SmallBattlePlan Fleets(params string[] actions) =>
        new SmallBattlePlan().WithTasks(Nation.Blue, "NavyTask fleet").WithFleetActions(actions);
}
