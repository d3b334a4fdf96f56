using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>Marches of the Reds, who act at the start of a battle.</summary>
public sealed class UnitsRelocationOrderTests
{
    [Fact]
    public void Groups_that_do_not_fit_wait_and_then_give_up()
    {
        using var battle = Begin(new SmallBattlePlan().Give(Place.Marsh, Nation.Red)
            .Put(10, Infantry, Place.RedBorder).Put(3, Infantry, Place.RedCapital).Put(2, Infantry, Place.Marsh));

        var orders = March(battle, Place.RedBorder, Place.RedCapital, Place.Marsh);

        Assert.Equal(["Relocate 7-3 x2"], orders[..1]);
        Assert.Equal(12, battle.UnitsAt(Place.RedBorder).Count);
    }

    [Fact]
    public void A_foreign_destination_is_attacked_by_as_many_as_fit_and_supported_by_the_others()
    {
        using var battle = Begin(new SmallBattlePlan().Give(Place.GreenCapital, Nation.Red)
            .Put(9, Infantry, Place.RedBorder).Put(7, Infantry, Place.GreenCapital).Put(1, Infantry, Place.BlueBorder));

        Assert.Equal(["Attack 3-4 x9", "Support 8-4 x7"], March(battle, Place.BlueBorder, Place.RedBorder, Place.GreenCapital));
    }

    [Fact]
    public void Units_with_moves_left_go_on_from_a_province_next_to_the_destination()
    {
        using var battle = Begin(new SmallBattlePlan().Put(2, Motorized, Place.RedPort).Put(2, Infantry, Place.RedPort));

        Assert.Equal(["Relocate 1-2 x4", "Relocate 2-3 x2"], March(battle, Place.RedBorder, Place.RedPort));
    }

    [Fact]
    public void Units_that_have_moved_or_died_in_the_meantime_do_not_march()
    {
        using var battle = Begin(new SmallBattlePlan().Put(4, Infantry, Place.RedCapital));
        var units = battle.UnitsAt(Place.RedCapital);
        units[0].SetLocked();
        battle.Reds.army.RemoveTroopsFrom(Place.RedCapital, [units[1]]);

        battle.Get<IUnitsRelocationOrder>()
            .EnqueueOrder(Place.RedBorder, [.. units.Select(unit => new RelocatedUnit(unit, Place.RedCapital))]);

        Assert.Equal(["Relocate 2-3 x2"], Walk(battle));
    }

    private static SmallBattle Begin(SmallBattlePlan plan) => plan.WithTasks(Nation.Blue).Begin();

    private static List<string> March(SmallBattle battle, int destination, params int[] sources)
    {
        var units = sources.SelectMany(source => battle.UnitsAt(source).Select(unit => new RelocatedUnit(unit, source)));
        battle.Get<IUnitsRelocationOrder>().EnqueueOrder(destination, [.. units]);
        return Walk(battle);
    }

    private static List<string> Walk(SmallBattle battle) => battle.WriteOrders(() =>
    {
        var order = battle.Get<IUnitsRelocationOrder>();
        for (var step = 0; order.hasPendingOrders; step++)
        {
            Assert.True(step < 20, "The march does not come to an end");
            order.PerformPendingOrders();
        }
    });
}
