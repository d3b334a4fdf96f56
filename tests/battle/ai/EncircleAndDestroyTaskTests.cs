using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Two red divisions hold the border; their capital behind it is their way out.</summary>
public sealed class EncircleAndDestroyTaskTests
{
    [Fact]
    public void One_unit_blocks_the_way_out_and_the_fewest_that_suffice_attack()
    {
        using var battle = Plan().Put(2, Infantry, Place.Marsh).Put(3, Tanks, Place.BlueBorder).Begin();

        Assert.Equal(["Attack 7-2 x1", "Attack 4-3 x2"], battle.PlayTurn());
        Assert.All(battle.Reds.GetAllProvinces("land"), province => Assert.Empty(battle.UnitsAt(province)));
    }

    /// <summary>When its second march is queued, the unit is still on its way to where that begins.</summary>
    [Theory]
    [InlineData(Motorized, new[] { "Relocate 8-7 x1", "Attack 7-2 x1", "Attack 4-3 x2" })]
    [InlineData(Infantry, new string[0])]
    public void Only_a_fast_unit_blocks_from_two_provinces_away(TroopsUnitType guard, string[] orders)
    {
        using var battle = Plan().Put(1, FieldArtillery, Place.Marsh).Put(2, Tanks, Place.BlueBorder)
            .Change(Place.GreenCapital, province => province with { initialCountryId = Nation.Blue, key = false, capital = false })
            .Put(1, guard, Place.GreenCapital).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    [Theory]
    [InlineData(2, 12, new[] { "Attack 4-3 x2" })] // a full province takes nobody in
    [InlineData(2, 5, new string[0])] // they would join their friends
    [InlineData(1, 0, new string[0])] // too weak
    public void Nobody_moves_unless_the_whole_plan_works(int tanks, int redsBehind, string[] orders)
    {
        using var battle = Plan().Put(1, Infantry, Place.Marsh).Put(tanks, Tanks, Place.BlueBorder)
            .Put(redsBehind, Infantry, Place.RedCapital).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    /// <summary>As when the loss of their capital makes the Reds give up, and their land is shared out.</summary>
    [Fact]
    public void An_assault_is_called_off_when_its_target_is_no_enemy_any_more()
    {
        using var battle = Plan().Put(2, Infantry, Place.Marsh).Put(2, Tanks, Place.BlueBorder).Begin();
        battle.Get<IBattleCommandsQueue>().OnCommandPerformed += _ => battle.Battle.OccupyProvince(Place.RedBorder, battle.Greens);

        Assert.Equal(["Attack 7-2 x1"], battle.PlayTurn());
    }

    private static SmallBattlePlan Plan() => new SmallBattlePlan().WithTasks(Nation.Blue, "EncircleAndDestroy 150", "Rest 0")
        .Give(Place.Marsh, Nation.Blue).Put(2, Infantry, Place.RedBorder);
}
