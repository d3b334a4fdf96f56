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

    /// <summary>Six of the seven will stay behind, since an army of the Greens could come.</summary>
    [Fact]
    public void Who_guards_the_capital_does_not_count_for_an_attack_from_there()
    {
        using var battle = WithTownForCapital().AtWar(Nation.Blue, Nation.Green).WithTasks(Nation.Blue, "CreateSuperiority", "Rest 0")
            .Change(Place.BlueBorder, province => province with { capital = true })
            .Put(3, Infantry, Place.GreenCapital).Put(3, Infantry, Place.RedBorder)
            .Put(7, Infantry, Place.BlueBorder).Put(8, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(["Relocate 5-4 x3"], battle.PlayTurn());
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
    [InlineData(2, false, "Relocate 8-4 x1")]
    [InlineData(1, false, null)]
    [InlineData(4, true, null)]
    public void A_hard_pressed_army_still_sends_a_picket_to_an_empty_province_beside_it_but_not_out_of_the_capital(
        int army, bool isInCapital, string? march)
    {
        using var battle = WithTownForCapital().WithTasks(Nation.Blue, "CloseGaps 5:60,60:;100,100", "Rest 0")
            .Give(Place.Marsh, Nation.Red).Give(Place.GreenCapital, Nation.Blue)
            .Change(Place.GreenCapital, province => province with { capital = isInCapital })
            .Put(8, Infantry, Place.RedBorder).Put(9, Infantry, Place.Marsh).Put(army, Infantry, Place.GreenCapital).Begin();

        Assert.Equal(march == null ? [] : [march], battle.PlayTurn());
    }

    [Fact]
    public void A_capital_on_the_border_keeps_its_guard_whoever_needs_defenders()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CloseGaps 0:90,90:;100,100", "Rest 0")
            .Give(Place.BluePort, Nation.Red).Change(Place.BlueBorder, province => province with { key = true })
            .Put(8, Infantry, Place.RedBorder).Put(10, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(["Relocate 5-4 x4"], battle.PlayTurn());
    }

    [Fact]
    public void A_city_gives_the_capital_what_its_garrison_leaves_over()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces", "Rest 0")
            .Give(Place.RedPort, Nation.Green).Give(Place.RedCapital, Nation.Green).Give(Place.BlueBorder, Nation.Green)
            .Change(Place.BluePort, province => province with { key = true }).Put(5, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x4"], battle.PlayTurn());
    }

    /// <summary>The Reds are the user. The port is neither a key province nor a capital.</summary>
    [Theory]
    [InlineData(Place.BluePort, "Relocate 5-6 x6")]
    [InlineData(Place.RedPort, null)]
    public void What_the_user_must_take_gets_a_large_garrison(int objective, string? march)
    {
        using var battle = WithTownForCapital(ComputerBattle.MissionToTake(objective))
            .WithTasks(Nation.Blue, "DefenseKeyProvinces", "Rest 0").Put(8, Infantry, Place.BlueCapital).Begin();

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

    [Fact]
    public void Garrisons_capitals_behind_the_front()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces", "Rest 0").AtPeace()
            .Give(Place.BlueBorder, Nation.Neutral).Give(Place.GreenPort, Nation.Neutral).Give(Place.RedPort, Nation.Neutral)
            .Put(3, Infantry, Place.BluePort).Begin();

        Assert.Equal(["Relocate 6-5 x3"], battle.PlayTurn());
    }

    [Fact]
    public void Key_provinces_do_not_call_each_others_garrisons()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "DefenseKeyProvinces", "Rest 0")
            .Give(Place.RedPort, Nation.Green).Change(Place.BluePort, province => province with { key = true })
            .Put(3, Infantry, Place.BlueCapital).Put(1, Infantry, Place.BluePort).Begin();

        Assert.Empty(battle.PlayTurn());
    }

    /// <summary>The Blues have the reserves of an ordinary country: what stands behind the border may go there.</summary>
    private static SmallBattlePlan WithTownForCapital(SmallBattleConfig? config = null) =>
        new SmallBattlePlan { Config = config ?? new SmallBattleConfig() }.Give(Place.RedPort, Nation.Green)
            .Change(Place.BlueCapital, province => province with { key = false, capital = false });
}
