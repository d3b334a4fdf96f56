using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class SurrenderTests
{
    /// <summary>Ratings of Reds and Greens; what each gets of the Blues' three provinces.</summary>
    [Theory]
    // 2.25 and 0.75: the one left goes to the first.
    [InlineData(300, 100, new[] { Place.BlueBorder, Place.BlueCapital, Place.BluePort }, new int[0])]
    // 0.97 counts as 1; the Greens take their border.
    [InlineData(100, 210, new[] { Place.BluePort }, new[] { Place.BlueBorder, Place.BlueCapital })]
    [InlineData(0, 0, new[] { Place.BlueBorder, Place.BlueCapital, Place.BluePort }, new int[0])]
    public void Enemies_share_the_land_by_their_ratings(int reds, int greens, int[] toReds, int[] toGreens)
    {
        using var battle = Begin(new SmallBattlePlan().AtWar(Nation.Blue, Nation.Green).Give(Place.EastSea, Nation.Blue));
        Rate(battle, reds, 0, greens);

        battle.Blues.readiness = 0;

        Assert.Equal(toReds, new[] { Place.BlueBorder, Place.BlueCapital, Place.BluePort }.Where(battle.Reds.IsOwnerOf));
        Assert.Equal(toGreens, new[] { Place.BlueBorder, Place.BlueCapital, Place.BluePort }.Where(battle.Greens.IsOwnerOf));
        Assert.True(battle.Battle.IsNeutralWaterProvince(Place.EastSea));
        Assert.True(battle.Blues.isDestroyed);
    }

    [Fact]
    public void Without_enemies_the_best_rated_other_country_inherits()
    {
        using var battle = Begin(new SmallBattlePlan().AtPeace());
        Rate(battle, 10, 900, 20);
        battle.Blues.readiness = 0;
        Assert.Equal(5, battle.Greens.provincesTotal);
    }

    [Fact]
    public void The_last_country_does_not_surrender()
    {
        using var battle = Begin(new SmallBattlePlan().Give(Place.WestSea, Nation.Red));
        foreach (var player in new[] { battle.Blues, battle.Greens })
            foreach (var province in player.GetAllProvinces("land"))
                battle.Battle.OccupyProvince(province, battle.Reds);
        battle.Reds.readiness = 0;
        Assert.Equal(9, battle.Reds.provincesTotal);
    }

    [Fact]
    public void Some_countries_fight_on_without_readiness()
    {
        using var battle = Begin(new SmallBattlePlan());
        battle.Get<ICountrySurrenderHandler>().SetIndestructibleFromFatigue(battle.Blues);
        battle.Blues.readiness = 0;
        Assert.False(battle.Blues.isDestroyed);
    }

    /// <summary>
    /// The first attack breaks the Blues, and their land falls to the Greens, with whom the Reds are at peace.
    /// The second attack would take it from them without a war.
    /// </summary>
    [Theory]
    [InlineData(false, Nation.Green, 2)]
    [InlineData(true, Nation.Red, 0)]
    public void Attacks_on_land_that_fell_to_a_peaceful_country_are_called_off(bool isWarWithGreens, int owner, int unitsLeft)
    {
        var plan = new SmallBattlePlan().AtWar(Nation.Blue, Nation.Green).Put(2, TroopsUnitType.Infantry, Place.RedBorder);
        using var battle = Begin(isWarWithGreens ? plan.AtWar(Nation.Red, Nation.Green) : plan);
        Rate(battle, 0, 0, 1);
        battle.Blues.readiness = 1;
        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        battle.Apply();

        Assert.True(battle.Blues.isDestroyed);
        Assert.Equal(owner, battle.OwnerOf(Place.BlueBorder));
        Assert.Equal(unitsLeft, battle.UnitsAt(Place.RedBorder).Count);
        Assert.All(battle.UnitsAt(Place.RedBorder), unit => Assert.Equal(TroopsUnitState.Idle, unit.state));
    }

    [Fact]
    public void Troops_march_into_land_that_fell_to_their_country()
    {
        using var battle = Begin(new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder));
        battle.Blues.readiness = 1;
        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);

        Assert.Null(battle.Apply()[1].combat);

        Assert.Equal((Nation.Red, 2), (battle.OwnerOf(Place.BlueBorder), battle.UnitsAt(Place.BlueBorder).Count));
    }

    /// <summary>
    /// The first attack is a disaster that ends the Reds. Their other troops must not change sides in the middle of an attack.
    /// </summary>
    [Fact]
    public void Orders_from_land_that_is_lost_are_called_off()
    {
        using var battle = Begin(new SmallBattlePlan()
            .Put(6, TroopsUnitType.Infantry, Place.RedBorder).Put(12, TroopsUnitType.Infantry, Place.BlueBorder)
                .Put(2, TroopsUnitType.Infantry, Place.RedPort));
        battle.Reds.readiness = 1;
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Attack, Place.RedPort, Place.BluePort);

        Assert.Single(battle.Apply());

        Assert.True(battle.Reds.isDestroyed);
        Assert.Empty(battle.UnitsAt(Place.BluePort));
        Assert.Equal(0, battle.Get<IBattleCommandsQueue>().commandsTotal);
    }

    private static SmallBattle Begin(SmallBattlePlan plan)
    {
        plan.Assets["configs/statistics_factors"] = new StatisticsFactorsSettings(
            militaryPowerFactor: 0, availableResourcesFactor: 1, countryIncomeFactor: 0, scienceLevelFactor: 0, provincesTotalFactor: 0);
        return plan.Begin();
    }

    /// <summary>Here only money counts.</summary>
    private static void Rate(SmallBattle battle, int reds, int blues, int greens)
    {
        battle.Reds.availableResources = reds;
        battle.Blues.availableResources = blues;
        battle.Greens.availableResources = greens;
        battle.Get<IPlayersRatingCounter>().CalculateRatings();
    }
}
