/*
 * Checks how a country's provinces become regions and how names are fitted into them. Small
 * squares test the merging and dropping of regions; a real battle then sends the land of its
 * players through the same steps. There each name is improved until it is complete, and the owner
 * of the province below each label is looked up.
 */
using System.Numerics;
using Clipper2Lib;
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

public sealed class CountryNamesTests
{
    [Fact]
    public void Provinces_that_touch_are_one_region_and_small_islands_have_no_name()
    {
        // The first two squares share the side at x = 4 and become one region 8 wide. The one 3
        // wide stays alone, and the one 1 wide is dropped.
        var regions = CountryTerritory.FindRegions([Square(0, 0, 4), Square(4, 0, 4), Square(20, 0, 3), Square(30, 0, 1)]);
        Assert.Equal([8, 3], regions.Select(WidthOf).OrderDescending());
        Assert.Single(CountryTerritory.FindRegions([Square(0, 0, 0.5f)])); // the only land of a country keeps its name
        // The land 1 wide would be too small elsewhere but is the largest near the capital; the
        // 0.5 square beside it is dropped.
        var kingdom = CountryTerritory.FindRegions([Square(0, 0, 0.5f), Square(1, 0, 1), Square(20, 0, 3)], capital: Vector2.Zero);
        Assert.Equal([3, 1], kingdom.Select(WidthOf).OrderDescending()); // and so does the largest land near the capital
        Assert.Empty(CountryTerritory.FindRegions([]));
    }

    [Fact]
    public void The_countries_of_Europe_have_their_names_on_their_own_land()
    {
        using var battle = new EuropeBattle(Poland, seed: 1);
        var players = battle.Get<IPlayersRepository>();
        var segments = battle.Get<IProvincesSegmentsConfig>();
        var search = new LabelRectangleSearch();
        var named = 0;
        for (var i = 0; i < players.playersTotal; i++)
        {
            var player = players.GetPlayerAt(i);
            var name = new CountryName(player.country.id);
            name.SetRegions(CountryTerritory.FindRegions([.. player.GetAllProvinces("land")
                .Select(province => CountryTerritory.ToPolygon(segments.GetFor(province)))]));
            // The search advances in steps, so Improve is repeated until the name reports that it
            // is complete.
            while (!name.isCompleted)
                name.Improve(search, "COUNTRY", terrainScale: 2);
            foreach (var label in name.regions.Select(region => region.label).OfType<CountryLabel>())
            {
                named++;
                // Labels are placed with a terrain scale of 2, so halving the centre leads back to
                // world units.
                Assert.Equal(player.country.id, OwnerBelow(label.center / 2, battle));
            }
        }
        // The lower bound keeps the test from passing when hardly any label was placed and
        // checked.
        Assert.InRange(named, 30, 100);
    }

    /// <summary>
    /// A label's Y is the world's Z.
    /// </summary>
    private static int OwnerBelow(Vector2 place, EuropeBattle battle) =>
        battle.Get<IBattle>().GetProvinceOwnerId(battle.Get<IProvincesTouchGrid>().GetProvinceAt(new Vector3(place.X, 0, place.Y)));

    private static float WidthOf(CountryRegion region) => region.outline.Max(point => point.X) - region.outline.Min(point => point.X);

    private static Path64 Square(float x, float y, float size)
    {
        var corners = new Vector2[] { new(x, y), new(x + size, y), new(x + size, y + size), new(x, y + size) };
        // Each side runs from its corner to the next, and the remainder closes the ring: side 3
        // leads from corner 3 to corner 0.
        return CountryTerritory.ToPolygon([.. corners.Select((corner, i) => new ProvinceSegment(corner, corners[(i + 1) % 4], 0))]);
    }
}
