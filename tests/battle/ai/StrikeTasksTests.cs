using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Neighbours lie 2 apart; guns reach 3, rockets 4, fighters 8 and bombers 12.</summary>
public sealed class StrikeTasksTests
{
    [Theory]
    [InlineData(0, "Blow 4-2 x1")] // tanks before all infantry
    [InlineData(1, "Blow 4-3 x2")] // the guns don't reach them
    public void Artillery_fires_at_the_most_valuable_troops_that_all_of_it_reaches(int guns, string order)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "ArtBlow")
            .Put(1, RocketArtillery, Place.BlueBorder).Put(guns, FieldArtillery, Place.BlueBorder).Put(3, Infantry, Place.BlueBorder)
            .Put(12, Infantry, Place.RedBorder).Put(1, Tanks, Place.RedCapital).Begin();

        Assert.Equal([order], battle.PlayTurn());
    }

    [Fact]
    public void Every_province_in_range_joins_one_strike()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "ArtBlow").Put(8, Infantry, Place.RedBorder)
            .Put(1, FieldArtillery, Place.BlueBorder).Put(1, Infantry, Place.BlueBorder).Put(2, RocketArtillery, Place.BlueCapital)
            .Put(3, RocketArtillery, Place.BluePort).Begin();
        var strikes = 0;
        battle.Get<IBattleCommandsQueue>().OnCommandPerformed += _ => strikes++;

        Assert.Equal(["Blow 4-3 x1", "Blow 5-3 x2"], battle.PlayTurn().Order());
        Assert.Equal(1, strikes);
    }

    [Theory]
    [InlineData("AirBlow", 9, "Blow 6-12 x3")]
    [InlineData("AirBlow", 11, "Blow 6-3 x3")]
    [InlineData("ArtBlow", 9, null)] // only the sea is in range
    public void Only_aircraft_strike_ships_and_a_ship_is_worth_ten_tanks(string task, int tanks, string? order)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, task)
            .Put(3, Bomber, Place.BluePort).Put(1, FieldArtillery, Place.BluePort)
            .Fleet(1, Nation.Red, Place.EastSea).Put(tanks, Tanks, Place.RedBorder).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    /// <summary>A ship's air defence is 22 and its air attack 5; a bomber drops 25, and a fighter shoots with 20.</summary>
    [Theory]
    [InlineData(1, 0, null)]
    [InlineData(2, 0, "Blow 6-12 x2")]
    [InlineData(2, 2, null)]
    public void Aircraft_strike_only_where_they_do_more_damage_than_they_take(int bombers, int fighters, string? order)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "AirBlow").Put(bombers, Bomber, Place.BluePort)
            .Fleet(1, Nation.Red, Place.EastSea).Put(fighters, Fighter, Place.RedBorder).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Fact]
    public void Neither_airfields_nor_countries_at_peace_are_struck()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "AirBlow")
            .Put(2, Bomber, Place.BlueCapital).Put(3, Fighter, Place.RedBorder).Put(5, Tanks, Place.GreenCapital).Begin();

        Assert.Empty(battle.PlayTurn());
    }

    /// <summary>The Blues' port is no rear: a sea route joins it to the Reds'.</summary>
    [Theory]
    [InlineData(Place.BlueBorder, Place.RedBorder, 0, "Relocate 4-5 x2")] // away from the front
    [InlineData(Place.BlueBorder, Place.RedBorder, 11, null)] // no room
    [InlineData(Place.BlueCapital, Place.RedBorder, 0, null)] // safe and in range
    [InlineData(Place.GreenPort, Place.RedPort, 0, "Relocate 9-5 x2")] // into range
    public void Aircraft_move_to_safe_airfields_from_which_they_reach_the_enemy(int airfield, int enemies, int inTheCapital, string? order)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "AirForceRedeployment")
            .Give(airfield, Nation.Blue).Put(inTheCapital, Bomber, Place.BlueCapital).Put(2, Fighter, airfield)
            .Put(1, Infantry, enemies).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }
}
