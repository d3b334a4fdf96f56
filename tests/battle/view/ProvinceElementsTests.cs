using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ProvinceElementsTests
{
    [Fact]
    public void Fronts_run_where_owners_may_attack_each_other()
    {
        using var battle = new SmallBattlePlan().Allied(Nation.Red, Nation.Green).Begin();
        var front = CreateFront();
        IMapProvinceElementsRenderer renderer = new Map2DFrontsElementsRenderer(front);
        renderer.SyncProvinceElementsWithBattle(Place.RedBorder, battle.Battle);
        renderer.SyncProvinceElementsWithBattle(Place.GreenCapital, battle.Battle);

        Assert.Equal((FrontSide.User, FrontSide.Enemy), Sides(front, Place.RedBorder, Place.BlueBorder));
        Assert.Equal((FrontSide.None, FrontSide.None), Sides(front, Place.RedBorder, Place.RedCapital));
        Assert.Equal((FrontSide.Border, FrontSide.Border), Sides(front, Place.RedBorder, Place.Marsh));
        Assert.Equal((FrontSide.Enemy, FrontSide.Enemy), Sides(front, Place.GreenCapital, Place.BlueBorder));
        Assert.Equal((FrontSide.None, FrontSide.None), Sides(front, -5, 3));
    }

    [Fact]
    public void A_captured_picture_shows_the_moment_in_which_it_was_taken()
    {
        using var battle = new SmallBattlePlan().Begin();
        var front = CreateFront();
        IMapProvinceElementsRenderer renderer = new Map2DFrontsElementsRenderer(front);
        var before = renderer.CreateProvinceElementsUpdateOperation(Place.BlueBorder, battle.Battle);
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        renderer.SyncProvinceElementsWithBattle(Place.BlueBorder, battle.Battle);
        Assert.Equal((FrontSide.None, FrontSide.None), Sides(front, Place.BlueBorder, Place.RedBorder));

        before.Perform();
        Assert.Equal((FrontSide.Enemy, FrontSide.User), Sides(front, Place.BlueBorder, Place.RedBorder));
    }

    [Fact]
    public void Strongpoints_between_armed_provinces_go_when_both_have_one_owner()
    {
        using var battle = new SmallBattlePlan().Change(Place.RedBorder, province => province with { armed = true })
            .Change(Place.BlueBorder, province => province with { armed = true }).Begin();
        var fortifications = new FortificationRenderer();
        var segments = new Stub<IProvincesSegmentsConfig>().Do(nameof(IProvincesSegmentsConfig.GetFor), (int province) => Around(province));
        fortifications.FillFortificationSegments(battle.Get<IProvincesPropertiesConfig>(), segments.Object);
        Assert.Equal([(Place.RedCapital, Place.RedBorder), (Place.RedBorder, Place.BlueBorder), (Place.BlueBorder, Place.BlueCapital)],
            fortifications.visibleBoundaries.Order());

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        IMapProvinceElementsRenderer renderer = new Map2DProvinceFortificationsRenderer(fortifications);
        renderer.SyncProvinceElementsWithBattle(Place.BlueBorder, battle.Battle);
        Assert.Equal([(Place.RedCapital, Place.RedBorder), (Place.BlueBorder, Place.BlueCapital)],
            fortifications.visibleBoundaries.Order());
    }

    [Fact]
    public void A_sea_route_is_open_only_while_no_enemy_holds_any_of_its_locks()
    {
        var route = new SeaRouteSettings(Place.RedPort, Place.BluePort, [Place.MiddleSea, Place.WestSea]);
        using var battle = new SmallBattlePlan { SeaRoute = route }.Begin();
        bool? isOpen = null;
        var ports = new Stub<IPortsRenderer>()
            .Do(nameof(IPortsRenderer.ShowUserAccessRightsToSeaRoute), (int _, int _, bool canMove) => isOpen = canMove);
        IMapProvinceElementsRenderer renderer =
            new Map2DSeaRoutesRenderer(ports.Object, battle.Get<ILockedSeaRoutesProvider>(), battle.Get<IPortsProvider>());
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Blues);
        battle.Battle.OccupyProvince(Place.WestSea, battle.Reds);

        Array.ForEach([Place.MiddleSea, Place.WestSea], lockId => renderer.SyncProvinceElementsWithBattle(lockId, battle.Battle));
        Assert.False(isOpen);

        var whileClosed = renderer.CreateProvinceElementsUpdateOperation(Place.WestSea, battle.Battle);
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Reds);
        renderer.SyncProvinceElementsWithBattle(Place.MiddleSea, battle.Battle);
        Assert.True(isOpen);
        whileClosed.Perform();
        Assert.False(isOpen);
    }

    /// <summary>The provinces of the upper row lie side by side.</summary>
    private static IReadOnlyList<ProvinceSegment> Around(int province) =>
        [new(default, default, province - 1), new(default, default, province + 1)];

    private static MapFront CreateFront() => new(SmallMap.Create().rects, SmallMap.Create().provinces);

    private static (FrontSide, FrontSide) Sides(MapFront front, int one, int other) =>
        (front.GetSide(one, other), front.GetSide(other, one));
}
