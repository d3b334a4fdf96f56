using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ReinforcementsLocationsTests
{
    [Fact]
    public void A_captured_base_opens_after_three_turns_and_replaces_the_temporary_location()
    {
        using var battle = WithBases(Place.BlueBorder).Begin();
        var temporary = Assert.Single(LandOf(battle, Nation.Red));
        Assert.True(battle.Battle.IsUserProvince(temporary));

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        Assert.Contains(Assert.Single(LandOf(battle, Nation.Blue)), new[] { Place.BlueCapital, Place.BluePort });
        battle.EndTurn();
        battle.EndTurn();
        Assert.Equal([temporary], LandOf(battle, Nation.Red));
        battle.EndTurn();

        Assert.Equal([Place.BlueBorder], LandOf(battle, Nation.Red));
    }

    [Fact]
    public void A_base_lost_before_it_opens_starts_a_full_wait_for_its_next_owner()
    {
        using var battle = WithBases(Place.RedCapital, Place.BlueBorder, Place.GreenCapital).Begin();
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        battle.EndTurn();
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Greens);
        battle.EndTurn();
        battle.EndTurn();
        Assert.Equal([Place.RedCapital], LandOf(battle, Nation.Red));
        Assert.Equal([Place.GreenCapital], LandOf(battle, Nation.Green));

        battle.EndTurn();

        Assert.Equal([Place.GreenCapital, Place.BlueBorder], LandOf(battle, Nation.Green));
    }

    [Fact]
    public void A_temporary_location_moves_when_it_is_lost_but_never_into_a_base_that_is_still_closed()
    {
        using var battle = WithBases(Place.BlueBorder).Begin();
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Greens);
        for (var left = 2; left > 0; left--)
            battle.Battle.OccupyProvince(Assert.Single(LandOf(battle, Nation.Green)), battle.Reds);
        Assert.False(battle.Get<ILandReinforcementsLocationsProvider>().HasCountryStrategicalProvinces(Nation.Green, TroopsUnitType.Tanks));

        battle.Battle.OccupyProvince(Place.Marsh, battle.Greens);

        Assert.Equal([Place.Marsh], LandOf(battle, Nation.Green));
    }

    [Fact]
    public void Guerrillas_get_no_bases_but_their_victims_and_conquerors_keep_count()
    {
        using var battle = WithBases(Place.RedPort, Place.RedCapital).Change(Place.RedPort, port => port with { dock = true }).Begin();
        battle.Battle.OccupyProvince(Place.RedPort, battle.PlayerOf(Nation.Guerrillas));
        Assert.Equal([Place.RedCapital], LandOf(battle, Nation.Red));
        Assert.Empty(WaterOf(battle, Nation.Red));

        battle.Battle.OccupyProvince(Place.RedPort, battle.Reds);
        for (var turn = 0; turn < 3; turn++)
            battle.EndTurn();

        Assert.Equal([Place.RedCapital, Place.RedPort], LandOf(battle, Nation.Red));
        Assert.Equal([Place.WestSea], WaterOf(battle, Nation.Red));
    }

    [Fact]
    public void A_type_that_may_appear_everywhere_frees_no_other_type()
    {
        using var battle = WithBases(Place.RedCapital).Begin();
        battle.Get<ILandReinforcementsLocationsProvider>().SetUnitTypeEverywhereAvailableFor(Nation.Red, TroopsUnitType.Tanks);

        Assert.Equal([Place.RedPort, Place.RedCapital, Place.RedBorder], LandOf(battle, Nation.Red, TroopsUnitType.Tanks).Order());
        Assert.Equal([Place.RedCapital], LandOf(battle, Nation.Red));
    }

    [Fact]
    public void Ships_appear_in_own_water_before_neutral_water_and_never_in_that_of_others()
    {
        using var battle = new SmallBattlePlan().Give(Place.BluePort, Nation.Green)
            .Change(Place.GreenPort, port => port with { dock = true }).Change(Place.BluePort, port => port with { dock = true }).Begin();
        Assert.Equal([Place.EastSea, Place.MiddleSea], WaterOf(battle, Nation.Green));

        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Greens);
        Assert.Equal([Place.MiddleSea, Place.EastSea], WaterOf(battle, Nation.Green));

        battle.Battle.OccupyProvince(Place.EastSea, battle.Reds);
        Assert.Equal([Place.MiddleSea], WaterOf(battle, Nation.Green));
    }

    [Theory]
    [InlineData(3, new[] { Place.BlueBorder, Place.BluePort })]
    [InlineData(4, new[] { Place.BluePort })]
    public void Troops_land_next_door_or_across_a_sea_route_where_the_attack_has_room_for_them(int unitsTotal, int[] expected)
    {
        using var battle = new SmallBattlePlan().Put(9, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        var source = battle.Get<IReadOnlyList<IReinforcementsDestinationsSource>>()
            .OfType<LandingReinforcementsDestinationsSource>().Single();

        Assert.Equal(expected, source.GetAllDestinationsFor(battle.Reds, TroopsUnitType.Infantry, unitsTotal).Order());
    }

    internal static SmallBattlePlan WithBases(params int[] provinces) =>
        provinces.Aggregate(new SmallBattlePlan(), (plan, id) => plan.Change(id, province => province with { strategical = true }));

    private static int[] LandOf(SmallBattle battle, int countryId, TroopsUnitType type = TroopsUnitType.Infantry) =>
        [.. battle.Get<ILandReinforcementsLocationsProvider>().GetAvailableStrategicalProvincesFor(countryId, type)];

    private static IReadOnlyList<int> WaterOf(SmallBattle battle, int countryId) =>
        battle.Get<INavyReinforcementsLocationsProvider>().GetAvailableReinforcementsDestinationProvincesFor(countryId);
}
