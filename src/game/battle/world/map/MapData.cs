/*
 * Gathers the tables of one map and builds them from a single ArrayReader. Each Next or NextRows
 * call takes the array after the last one, so the calls in Read must keep their order.
 */
namespace MapRoom.World;

/// <summary>What a battle's rules know of its map: an asset such as "map/europe/provinces".</summary>
public sealed record MapData(
    MapGeneralConfig general,
    ProvincesPropertiesConfig provinces,
    ProvincesNeighboursConfig neighbours,
    ProvincesSegmentsConfig segments,
    ProvincesRectsConfig rects,
    ProvincesTouchGrid touchGrid,
    TerrainHeights terrain)
{
    /// <summary>The arrays stand in the order in which the baker writes them.</summary>
    public static MapData Read(ArrayReader arrays)
    {
        var size = arrays.Next<int>();
        var general = new MapGeneralConfig(size[0], size[1]);
        var provinces = arrays.Next<BakedProvince>();
        // The tables by province are indexed by id minus this one, so ids must rise by one: with a
        // first id of 1, province 3 stands at index 2. At least one province is needed.
        var first = provinces[0].id;
        var neighbours = new ProvincesNeighboursConfig(first, arrays.NextRows<int>());
        var segments = new ProvincesSegmentsConfig(first, arrays.NextRows<ProvinceSegment>());
        var touchGrid = new ProvincesTouchGrid(general, arrays.NextRows<short>());
        // C# evaluates arguments from left to right, so the single number is taken before the
        // heights.
        var terrain = new TerrainHeights(general, arrays.Next<int>()[0], arrays.Next<float>());
        return new MapData(
            general,
            new ProvincesPropertiesConfig(Array.ConvertAll(provinces, province => province.ToData())),
            neighbours,
            segments,
            new ProvincesRectsConfig(first, Array.ConvertAll(provinces, province => province.rect)),
            touchGrid,
            terrain);
    }
}
