using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class SeaRoutesTests
{
    [Theory]
    [InlineData(Nation.Red, true, false)]
    [InlineData(Nation.Blue, false, true)]
    [InlineData(Nation.Green, true, true)]
    public void The_middle_seas_owner_closes_the_route_to_his_enemies(int owner, bool isOpenForReds, bool isOpenForBlues)
    {
        using var battle = Begin();
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.PlayerOf(owner));

        Assert.Equal((isOpenForReds, isOpenForBlues), (CanCross(battle, Nation.Red), CanCross(battle, Nation.Blue)));

        battle.Battle.SetWaterProvinceNeutral(Place.MiddleSea);
        Assert.True(CanCross(battle, Nation.Red) && CanCross(battle, Nation.Blue));
    }

    [Fact]
    public void Peace_opens_the_route_at_once()
    {
        using var battle = Begin();
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Blues);
        Assert.False(CanCross(battle, Nation.Red));

        battle.Get<ICountriesRelationsProvider>().ChangeRelations(Nation.Red, Nation.Blue, CountriesRelations.Truce, turns: 3);

        Assert.True(CanCross(battle, Nation.Red));
    }

    [Theory]
    [InlineData(Place.RedPort, Place.BluePort, "Land")]
    [InlineData(Place.RedPort, Place.RedCapital, "Land Air")]
    [InlineData(Place.RedPort, Place.WestSea, "Navy")]
    public void Links_know_who_may_cross_them(int source, int destination, string branches)
    {
        using var battle = Begin();
        var link = battle.Battle.GetProvinceNeighbours(source).First(neighbour => neighbour.provinceId == destination);

        Assert.Equal(branches, string.Join(' ', TroopsBranches.All.Where(branch => link.CanMoveTroopsFrom(source, Nation.Red, branch))));
    }

    [Fact]
    public void A_port_that_is_also_adjacent_is_linked_once_and_first()
    {
        var plan = new SmallBattlePlan { SeaRoute = new SeaRouteSettings(Place.RedPort, Place.RedCapital, []) };
        using var battle = plan.Begin();

        Assert.Equal([Place.RedCapital, Place.WestSea], battle.Battle.GetProvinceNeighbours(Place.RedPort).Select(link => link.provinceId));
        Assert.False(battle.Battle.GetProvinceNeighbours(Place.RedPort)[0].CanMoveTroopsFrom(Place.RedPort, Nation.Red, TroopsBranch.Air));
        Assert.False(battle.Get<ILockedSeaRoutesProvider>().IsProvinceLockSeaRoutes(Place.MiddleSea));
        Assert.Equal(0, battle.Get<ILockedSeaRoutesProvider>().GetRoutesLockedBy(Place.MiddleSea).lockedRoutesTotal);
    }

    private static SmallBattle Begin() => new SmallBattlePlan().Begin();

    private static bool CanCross(SmallBattle battle, int countryId) =>
        battle.Battle.GetProvinceNeighbours(Place.RedPort)[0].CanMoveTroopsFrom(Place.RedPort, countryId, TroopsBranch.Land);
}
