using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Their capital and port lie behind the border; no reserves leave the capital.</summary>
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

    /// <summary>Guns guard nothing. The army beside them faces the Marsh.</summary>
    [Theory]
    [InlineData(9, 0, "Relocate 8-4 x3")]
    [InlineData(9, 4, "Relocate 8-4 x3")]
    [InlineData(9, 6, null)]
    [InlineData(4, 0, null)]
    public void A_border_army_spares_defenders_for_a_province_that_has_only_guns_if_it_still_outweighs_its_neighbours(
        int army, int neighbours, string? march)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "CloseGaps 0:35,35:;0,100", "Rest 0")
            .Give(Place.Marsh, Nation.Red).Give(Place.GreenCapital, Nation.Blue)
            .Change(Place.GreenCapital, province => province with { capital = false })
            .Put(8, Infantry, Place.RedBorder).Put(neighbours, Infantry, Place.Marsh)
            .Put(2, FieldArtillery, Place.BlueBorder).Put(army, Infantry, Place.GreenCapital).Begin();

        Assert.Equal(march == null ? [] : [march], battle.PlayTurn());
    }

    /// <summary>Nobody walks in past a single unit. The army beside it is itself outnumbered.</summary>
    [Theory]
    [InlineData(4, "Relocate 8-4 x1")]
    [InlineData(3, null)]
    public void A_hard_pressed_army_still_sends_a_picket_to_an_empty_province_beside_it(int army, string? march)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "CloseGaps 5:60,60:;100,100", "Rest 0")
            .Give(Place.Marsh, Nation.Red).Give(Place.GreenCapital, Nation.Blue)
            .Change(Place.GreenCapital, province => province with { capital = false })
            .Put(8, Infantry, Place.RedBorder).Put(9, Infantry, Place.Marsh).Put(army, Infantry, Place.GreenCapital).Begin();

        Assert.Equal(march == null ? [] : [march], battle.PlayTurn());
    }

    [Fact]
    public void A_capital_on_the_border_keeps_its_guard_whoever_needs_defenders()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CloseGaps 0:35,35:;100,100", "Rest 0")
            .Give(Place.BluePort, Nation.Red).Change(Place.BlueBorder, province => province with { key = true })
            .Put(8, Infantry, Place.RedBorder).Put(9, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(["Relocate 5-4 x1"], battle.PlayTurn());
    }

    [Fact]
    public void A_city_gives_the_next_one_what_its_garrison_leaves_over()
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "DefenseKeyProvinces 3,12", "Rest 0")
            .Give(Place.RedCapital, Nation.Green).Give(Place.BlueBorder, Nation.Green)
            .Change(Place.BlueCapital, province => province with { key = true, capital = false })
            .Change(Place.BluePort, province => province with { key = true }).Put(5, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x2"], battle.PlayTurn());
    }

    /// <summary>The Reds are the user. The port is neither a key province nor a capital.</summary>
    [Theory]
    [InlineData(Place.BluePort, "Relocate 5-6 x6")]
    [InlineData(Place.RedPort, null)]
    public void What_the_user_must_take_gets_the_garrison_of_a_capital(int objective, string? march)
    {
        var goal = new Stub<ITaskInfo<CaptureProvincesTaskParameters>>().With(nameof(ITaskInfo<>.parameters),
            new CaptureProvincesTaskParameters([objective], shouldBeOwned: true));
        using var battle = WithTownForCapital(new SmallBattleConfig { victoryGoal = goal.Object })
            .WithTasks(Nation.Blue, "DefenseKeyProvinces 3,6", "Rest 0").Put(8, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(march == null ? [] : [march], battle.PlayTurn());
    }

    /// <summary>Otherwise two armies that stand one province behind an empty front would never meet again.</summary>
    [Fact]
    public void Sends_one_guard_to_a_border_where_nobody_stands_on_either_side()
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "CloseGaps 5:50,50:;85,100", "Rest 0")
            .Put(3, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(["Relocate 5-4 x1"], battle.PlayTurn());
    }

    [Fact]
    public void Tired_units_stay_in_the_interior()
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "Rest 70", "CloseGaps 0:90,90:;100,100", "Rest 0")
            .Put(8, Infantry, Place.RedBorder).Put(3, Infantry, Place.BlueCapital).Begin();
        battle.UnitsAt(Place.BlueCapital)[0].ApplyDamage(20);

        battle.PlayTurn();

        Assert.Single(battle.UnitsAt(Place.BlueCapital));
    }

    [Fact]
    public void Garrisons_capitals_behind_the_front()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces 12,12", "Rest 0").AtPeace()
            .Give(Place.BlueBorder, Nation.Neutral).Give(Place.GreenPort, Nation.Neutral).Give(Place.RedPort, Nation.Neutral)
            .Put(3, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x3"], battle.PlayTurn());
    }

    /// <summary>The port is a key province two steps behind the front.</summary>
    [Theory]
    [InlineData("2,12", "Relocate 6-5 x3")]
    [InlineData("4,12", "Relocate 6-5 x1")]
    public void A_garrison_keeps_no_more_than_its_size(string sizes, string march)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, $"DefenseKeyProvinces {sizes}", "RelocateCloserToBoundary")
            .Give(Place.RedCapital, Nation.Green).Change(Place.BluePort, province => province with { key = true })
            .Put(5, Infantry, Place.BluePort).Begin();

        Assert.Equal([march], [.. battle.PlayTurn(), .. battle.PlayTurn()]);
    }

    [Fact]
    public void Key_provinces_do_not_call_each_others_garrisons()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces 12,12", "Rest 0")
            .Give(Place.RedPort, Nation.Green).Change(Place.BluePort, province => province with { key = true })
            .Put(3, Infantry, Place.BlueCapital).Put(2, Infantry, Place.BluePort).Begin();

        Assert.Empty(battle.PlayTurn());
    }

    /// <summary>The port is a key province two steps behind the front.</summary>
    [Theory]
    [InlineData("DefenseKeyProvinces 12,12", "Relocate 6-5 x1")] // only the artillery leaves
    [InlineData("Rest 0", "Relocate 6-5 x4")]
    public void A_garrison_is_no_reserve_for_who_keeps_garrisons(string firstTask, string march)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, firstTask, "RelocateCloserToBoundary")
            .Give(Place.RedPort, Nation.Green).Give(Place.RedCapital, Nation.Green)
            .Change(Place.BlueCapital, province => province with { key = false, capital = false })
            .Change(Place.BluePort, province => province with { key = true })
            .Put(3, Infantry, Place.BluePort).Put(1, FieldArtillery, Place.BluePort).Begin();

        Assert.Equal([march], [.. battle.PlayTurn(), .. battle.PlayTurn()]);
    }

    [Fact]
    public void Reserves_come_closer_twice_a_turn()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "RelocateCloserToBoundary")
            .Give(Place.GreenCapital, Nation.Blue).Give(Place.GreenPort, Nation.Blue).Give(Place.Marsh, Nation.Green)
            .Put(12, Infantry, Place.BlueCapital)
            .Put(2, Infantry, Place.GreenPort).Begin();

        Assert.Equal(["Relocate 9-8 x2"], battle.PlayTurn());
    }

    /// <summary>Both borders are equally near; the Greens at the one of them are stronger than the Reds.</summary>
    [Fact]
    public void Reserves_make_for_the_front_where_the_enemy_is_strong()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "RelocateCloserToBoundary").AtWar(Nation.Blue, Nation.Green)
            .Give(Place.RedPort, Nation.Blue).Give(Place.RedCapital, Nation.Blue).Give(Place.GreenPort, Nation.Blue)
            .Put(1, Infantry, Place.RedBorder).Put(12, Tanks, Place.GreenCapital).Put(2, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x2"], battle.PlayTurn());
    }

    /// <summary>The Reds are the user; the Greens at the other border are stronger.</summary>
    [Fact]
    public void Reserves_make_for_the_user_who_only_has_to_wait()
    {
        var goal = new Stub<ITaskInfo<OccupyProvincesParameters>>().With(nameof(ITaskInfo<>.parameters),
            new OccupyProvincesParameters([Place.RedBorder], isVictoryConditions: true, turns: 3));
        using var battle = new SmallBattlePlan { Config = new SmallBattleConfig { victoryGoal = goal.Object } }
            .WithTasks(Nation.Blue, "RelocateCloserToBoundary").AtWar(Nation.Blue, Nation.Green)
            .Give(Place.RedPort, Nation.Blue).Give(Place.RedCapital, Nation.Blue).Give(Place.GreenPort, Nation.Blue)
            .Put(12, Tanks, Place.GreenCapital).Put(2, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-1 x2"], battle.PlayTurn());
    }

    /// <summary>The other port has room, but from there too the way to the front leads through the full capital.</summary>
    [Fact]
    public void Reserves_wait_behind_a_full_province()
    {
        var plan = new SmallBattlePlan { SeaRoute = new(Place.GreenPort, Place.BluePort, [Place.MiddleSea]) };
        using var battle = plan.WithTasks(Nation.Blue, "RelocateCloserToBoundary").Give(Place.GreenPort, Nation.Blue)
            .Put(12, Infantry, Place.BlueCapital).Put(2, Infantry, Place.BluePort).Begin();

        Assert.Empty(battle.PlayTurn());
    }

    /// <summary>The Blues have the reserves of an ordinary country: what stands behind the border may go there.</summary>
    private static SmallBattlePlan WithTownForCapital(SmallBattleConfig? config = null) =>
        new SmallBattlePlan { Config = config ?? new SmallBattleConfig() }.Give(Place.RedPort, Nation.Green)
            .Change(Place.BlueCapital, province => province with { key = false, capital = false });
}
