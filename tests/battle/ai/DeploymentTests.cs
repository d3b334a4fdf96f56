using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues' reserves, led by the computer. Only units that stand behind the front may go.</summary>
public sealed class DeploymentTests
{
    /// <summary>The capital lies between both fronts: the border, and the port that the Reds reach over the sea.</summary>
    [Theory]
    [InlineData(12, Place.RedCapital, new[] { "Relocate 5-4 x7", "Relocate 5-6 x4" })]
    [InlineData(7, Place.RedCapital, new[] { "Relocate 5-4 x6" })]
    [InlineData(7, Place.BluePort, new[] { "Relocate 5-6 x6" })]
    [InlineData(7, Place.RedPort, new[] { "Relocate 5-6 x4", "Relocate 5-4 x2" })] // it can be taken from the Blues' port
    public void Each_front_calls_what_it_lacks_the_one_that_decides_the_mission_first(int reserves, int usersGoal, string[] orders)
    {
        using var battle = Plan(ComputerBattle.MissionToTake(usersGoal)).WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Put(5, Infantry, Place.RedBorder).Put(3, Infantry, Place.RedPort).Put(reserves, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    [Theory]
    [InlineData("normal", 10, new[] { "Relocate 5-4 x6" })]
    [InlineData("hard", 10, new[] { "Relocate 5-6 x4", "Relocate 5-4 x2" })]
    [InlineData("hard", 0, new[] { "Relocate 5-4 x6" })] // nobody fears so poor a country
    public void In_a_hard_mission_the_user_is_met_first_by_twice_his_strength(string difficulty, int usersIncome, string[] orders)
    {
        using var battle = Plan(new SmallBattleConfig { difficulty = difficulty })
            .Give(Place.RedBorder, Nation.Green).AtWar(Nation.Blue, Nation.Green).WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Put(8, Infantry, Place.RedBorder).Put(2, Infantry, Place.RedPort).Put(7, Infantry, Place.BlueCapital)
            .Change(Place.RedCapital, province => province with { income = usersIncome }).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    [Fact]
    public void The_nearest_come()
    {
        using var battle = WithGreenLand().WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Put(3, Infantry, Place.RedBorder).Put(3, Infantry, Place.Marsh)
            .Put(4, Infantry, Place.BlueCapital).Put(4, Infantry, Place.GreenPort).Begin();

        Assert.Equal(["Relocate 5-4 x3", "Relocate 9-8 x1", "Relocate 9-8 x2"], battle.PlayTurn());
    }

    [Theory]
    [InlineData("Rest 0", new[] { "Relocate 5-4 x3" })]
    [InlineData("Retreat 300:;100", new[] { "Relocate 5-9 x3" })]
    public void Nobody_marches_through_what_was_given_up(string task, string[] orders)
    {
        using var battle = WithGreenLand().WithTasks(Nation.Blue, task, "RelocateCloserToBoundary")
            .Put(12, Infantry, Place.RedBorder).Put(3, Infantry, Place.BlueBorder)
            .Put(3, Infantry, Place.Marsh).Put(4, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    /// <summary>The front lies beyond the border that was the Reds'.</summary>
    [Fact]
    public void Who_is_not_called_comes_closer_and_waits_right_behind_the_front()
    {
        var plan = Plan();
        plan.SeaRoute = new(Place.RedPort, Place.GreenPort, [Place.MiddleSea]);
        using var battle = plan.WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Give(Place.RedBorder, Nation.Blue).Put(3, Infantry, Place.RedBorder).Put(5, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x5", "Relocate 5-4 x5"], [.. battle.PlayTurn(), .. battle.PlayTurn(), .. battle.PlayTurn()]);
    }

    /// <summary>The Blues' fleet closes the only way between the enemies to the Reds.</summary>
    [Fact]
    public void A_coast_from_which_only_the_own_troops_can_cross_is_a_front()
    {
        using var battle = Plan().WithTasks(Nation.Blue, "RelocateCloserToBoundary").Fleet(1, Nation.Blue, Place.MiddleSea)
            .Give(Place.RedBorder, Nation.Green).Put(5, Infantry, Place.BlueBorder).Begin();

        Assert.Equal(["Relocate 4-5 x5"], battle.PlayTurn());
    }

    [Fact]
    public void A_citys_garrison_is_no_reserve_but_its_guns_are()
    {
        using var battle = Plan().WithTasks(Nation.Blue, "RelocateCloserToBoundary").Give(Place.RedPort, Nation.Green)
            .Change(Place.BluePort, province => province with { key = true })
            .Put(2, Infantry, Place.BluePort).Put(1, FieldArtillery, Place.BluePort).Begin();

        battle.PlayTurn();

        Assert.Equal([Infantry], battle.UnitsAt(Place.BluePort).Select(unit => unit.type));
    }

    private static SmallBattlePlan WithGreenLand() => Plan().Give(Place.RedPort, Nation.Green).Give(Place.Marsh, Nation.Red)
        .Give(Place.GreenPort, Nation.Blue).Give(Place.GreenCapital, Nation.Blue)
        .Change(Place.GreenCapital, province => province with { key = false, capital = false });

    private static SmallBattlePlan Plan(SmallBattleConfig? config = null) =>
        new SmallBattlePlan { Config = config ?? new SmallBattleConfig() }
            .Change(Place.BlueCapital, province => province with { key = false, capital = false });
}
