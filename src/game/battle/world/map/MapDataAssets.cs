/*
 * Turns a map's .bin file into MapData. The overload with an address finds the file and gives null
 * when there is none; the static one loads all its bytes and takes the arrays one after another.
 * The tables share one general config and the first province's id.
 */
namespace MapRoom.World;

/// <summary>Reads the baked data of maps.</summary>
public sealed class MapDataAssets(ContentFolder content) : IAssetSource
{
    public bool Reads(Type type) => type == typeof(MapData);

    public object? Read(string address, Type type) => content.Find(address, ".bin") is { } file ? Read(file) : null;

    /// <summary>The arrays stand in the order in which the baker writes them.</summary>
    public static MapData Read(string file)
    {
        var arrays = new ArrayReader(File.ReadAllBytes(file));
        var size = arrays.Next<int>();
        var general = new MapGeneralConfig(size[0], size[1]);
        var provinces = arrays.Next<BakedProvince>();
        // Neighbours, segments and rectangles are found by their distance from this id, so the
        // provinces must be stored by ascending id without gaps.
        var first = provinces[0].id;
        var neighbours = new ProvincesNeighboursConfig(first, arrays.NextRows<int>());
        var segments = new ProvincesSegmentsConfig(first, arrays.NextRows<ProvinceSegment>());
        var touchGrid = new ProvincesTouchGrid(general, arrays.NextRows<short>());
        // The inner reads run from left to right: swapping them would take the heights' array for
        // the single number.
        var terrain = new TerrainHeights(general, arrays.Next<int>()[0], arrays.Next<float>());
        return new MapData(
            general,
            new ProvincesPropertiesConfig([.. provinces.Select(p => new ProvinceData(p.id, p.neutral, p.ocean, p.objectsLayout))]),
            neighbours,
            segments,
            new ProvincesRectsConfig(first, [.. provinces.Select(province => province.rect)]),
            touchGrid,
            new HeightMatrix(general, terrain.ToMatrix()),
            terrain);
    }
}
