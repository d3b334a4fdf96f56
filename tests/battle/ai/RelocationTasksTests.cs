using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Their capital and port lie behind the border.</summary>
public sealed class RelocationTasksTests
{
    [Theory]
    [InlineData("CloseGaps 0:50,50:;0,100", 0, 4)] // an empty border is filled up to the chance's range
    [InlineData("CloseGaps 0:50,50:;0,100", 1, 0)]
    [InlineData("FortifyBorder 0:100,100:;0,100", 1, 7)]
    [InlineData("PrepareAttack 0:150,150:;0,100", 1, 11)]
    [InlineData("CreateSuperiority", 1, 8)]
    public void Brings_as_many_reserves_to_the_front_as_the_task_wants(string task, int atTheFront, int called)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, task, "Rest 0")
            .Put(8, Infantry, Place.RedBorder)
            .Put(atTheFront, Infantry, Place.BlueBorder).Put(12, Infantry, Place.BlueCapital).Begin();

        var orders = battle.PlayTurn();

        Assert.Equal(called == 0 ? [] : [$"Relocate 5-4 x{called}"], orders);
    }

    /// <summary>Guns add to a province's strength, but on their own they leave a gap. The army beside them faces the Marsh.</summary>
    [Theory]
    [InlineData(9, 0, false, "Relocate 8-4 x2")]
    [InlineData(3, 6, false, "Relocate 8-4 x1")]
    [InlineData(2, 6, false, null)]
    [InlineData(6, 0, true, null)]
    public void A_border_army_fills_a_gap_beside_it_with_those_beyond_its_guard(int army, int enemies, bool isInCapital, string? march)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "CloseGaps 0:10,10:35,35:;0,100,100", "Rest 0")
            .Give(Place.Marsh, Nation.Red).Give(Place.GreenCapital, Nation.Blue)
            .Change(Place.GreenCapital, province => province with { capital = isInCapital })
            .Put(8, Infantry, Place.RedBorder).Put(enemies, Infantry, Place.Marsh)
            .Put(2, FieldArtillery, Place.BlueBorder).Put(army, Infantry, Place.GreenCapital).Begin();

        Assert.Equal(march, battle.PlayTurn().SingleOrDefault());
    }

    /// <summary>One of them would have stayed as a picket anyway.</summary>
    [Fact]
    public void Tired_units_stay_in_the_interior()
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "Rest 70", "CloseGaps 0:90,90:;100,100", "Rest 0")
            .Put(8, Infantry, Place.RedBorder).Put(4, Infantry, Place.BlueCapital).Begin();
        foreach (var unit in battle.UnitsAt(Place.BlueCapital).Take(2))
            unit.ApplyDamage(20);

        battle.PlayTurn();

        Assert.Equal(2, battle.UnitsAt(Place.BlueCapital).Count);
    }

    [Theory]
    [InlineData(false, 9, 0, "Relocate 6-5 x6")]
    [InlineData(false, 9, 4, "Relocate 6-5 x2")]
    [InlineData(true, 3, 0, "Relocate 6-5 x2")] // a city keeps a guard of its own
    public void The_capital_behind_the_front_gets_a_garrison(bool isPortCity, int inThePort, int inTheCapital, string march)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces", "Rest 0")
            .Give(Place.RedPort, Nation.Green).Change(Place.BluePort, province => province with { key = isPortCity })
            .Put(inThePort, Infantry, Place.BluePort).Put(inTheCapital, Infantry, Place.BlueCapital).Begin();

        Assert.Equal([march], battle.PlayTurn());
    }

    /// <summary>The port lies behind the capital, away from the border.</summary>
    [Theory]
    [InlineData(Place.BluePort, Place.Marsh, "Relocate 6-5 x5")]
    [InlineData(Place.BlueCapital, Place.BluePort, "Relocate 5-6 x5")]
    public void Reserves_march_to_what_the_user_must_take_and_else_towards_the_border(int reserves, int usersGoal, string march)
    {
        using var battle = WithTownForCapital(ComputerBattle.MissionToTake(usersGoal)).WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Put(4, Infantry, reserves).Put(1, FieldArtillery, reserves).Put(1, Infantry, Place.RedBorder).Begin();

        Assert.Equal([march], battle.PlayTurn());
    }

    /// <summary>The Blues have the reserves of an ordinary country: what stands behind the border may go there.</summary>
    private static SmallBattlePlan WithTownForCapital(SmallBattleConfig? config = null) =>
        new SmallBattlePlan { Config = config ?? new SmallBattleConfig() }.Give(Place.RedPort, Nation.Green)
            .Change(Place.BlueCapital, province => province with { key = false, capital = false });
}
