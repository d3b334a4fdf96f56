using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Their capital and port lie behind the border.</summary>
public sealed class RetreatTasksTests
{
    [Theory]
    [InlineData(Infantry, 12, new[] { "Relocate 4-5 x4" })]
    [InlineData(Infantry, 11, new string[0])]
    [InlineData(FieldArtillery, 1, new[] { "Relocate 4-5 x4" })] // no strength against some
    [InlineData(FieldArtillery, 0, new[] { "Relocate 4-5 x4" })] // nor against none
    public void An_army_leaves_a_front_province_to_a_much_stronger_enemy(TroopsUnitType own, int enemies, string[] orders)
    {
        using var battle = Plan("Retreat 300:;100").Put(4, own, Place.BlueBorder).Put(enemies, Infantry, Place.RedBorder).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    [Fact]
    public void The_weakest_stay_where_there_is_no_room_for_all()
    {
        using var battle = Plan("Retreat 100:;100").Put(4, Infantry, Place.BlueBorder).Put(1, Tanks, Place.BlueBorder)
            .Put(11, Infantry, Place.BlueCapital).Put(12, Infantry, Place.RedBorder).Begin();

        battle.PlayTurn();

        Assert.Equal([Infantry, Infantry, Infantry, Infantry], battle.UnitsAt(Place.BlueBorder).Select(unit => unit.type));
    }

    [Fact]
    public void Nobody_retreats_from_a_province_whose_guns_have_fired()
    {
        using var battle = Plan("ArtBlow", "Retreat 100:;100")
            .Put(4, Infantry, Place.BlueBorder).Put(1, FieldArtillery, Place.BlueBorder).Put(12, Infantry, Place.RedBorder).Begin();

        Assert.Equal(["Blow 4-3 x1"], battle.PlayTurn());
    }

    [Theory]
    [InlineData(0, new[] { Infantry })]
    [InlineData(11, new[] { Infantry, FieldArtillery })]
    [InlineData(12, new[] { Infantry, FieldArtillery, RocketArtillery })]
    public void Artillery_leaves_the_front_as_far_as_there_is_room_the_strongest_first(int behind, TroopsUnitType[] staying)
    {
        using var battle = Plan("ArtRetreat").Put(behind, Infantry, Place.BlueCapital)
            .Put(1, Infantry, Place.BlueBorder).Put(1, FieldArtillery, Place.BlueBorder).Put(1, RocketArtillery, Place.BlueBorder).Begin();

        battle.PlayTurn();

        Assert.Equal(staying.Order(), battle.UnitsAt(Place.BlueBorder).Select(unit => unit.type).Order());
    }

    /// <summary>Three divisions may have to fall back, and the capital has room for one.</summary>
    [Theory]
    [InlineData(2, 0, 0)] // no danger
    [InlineData(3, 0, 2)]
    [InlineData(9, 11, 1)]
    public void The_weakest_make_room_behind_a_threatened_province(int enemies, int inThePort, int moved)
    {
        using var battle = Plan("RescueEncircled").Put(enemies, Infantry, Place.RedBorder)
            .Put(3, Infantry, Place.BlueBorder).Put(2, FieldArtillery, Place.BlueBorder)
            .Put(8, Tanks, Place.BlueCapital).Put(3, Infantry, Place.BlueCapital).Put(inThePort, Infantry, Place.BluePort).Begin();

        battle.PlayTurn();

        Assert.Equal(3 - moved, battle.UnitsAt(Place.BlueCapital).Count(unit => unit.type == Infantry));
        Assert.Equal(8, battle.UnitsAt(Place.BlueCapital).Count(unit => unit.type == Tanks));
    }

    private static SmallBattlePlan Plan(params string[] tasks) => new SmallBattlePlan().WithTasks(Nation.Blue, [.. tasks, "Rest 0"]);
}
