using System.Numerics;

namespace MapRoom.World;

/// <summary>
/// The lines and surfaces from which a map is drawn, as places of the world (east, north): an asset such as "map/europe/shapes".
/// </summary>
public sealed record MapShapes(MapBorder[] borders, MapRiver[] rivers, Vector2[][] lakes, ProvinceShape[] provinces)
{
    /// <summary>The arrays stand in the order in which the baker writes them.</summary>
    public static MapShapes Read(ArrayReader arrays)
    {
        var sides = arrays.Next<(int Right, int Left)>();
        var borders = arrays.NextRows<Vector2>().Select((points, i) => new MapBorder(points, sides[i].Right, sides[i].Left)).ToArray();
        var widths = arrays.Next<int>();
        var rivers = arrays.NextRows<Vector2>().Select((points, i) => new MapRiver(points, widths[i])).ToArray();
        var lakes = arrays.NextRows<Vector2>();
        var ids = arrays.Next<int>();
        return new MapShapes(borders, rivers, lakes, Array.ConvertAll(ids, id => new ProvinceShape(id, arrays.NextRows<int>(), ReadMesh(arrays), ReadMesh(arrays))));
    }

    /// <summary>The closed outlines of a province, the mainland first.</summary>
    public IEnumerable<Vector2[]> OutlinesOf(int provinceId) => Get(provinceId).rings.Select(Join);

    public ProvinceShape Get(int provinceId) => provinces[provinceId - provinces[0].provinceId];

    private Vector2[] Join(int[] ring)
    {
        List<Vector2> points = [];
        foreach (var border in ring)
            points.AddRange((border >= 0 ? borders[border].points : borders[-border - 1].points.Reverse()).Skip(points.Count > 0 ? 1 : 0));
        return [.. points];
    }

    private static FlatMesh ReadMesh(ArrayReader arrays) => new(arrays.Next<Vector2>(), arrays.Next<ushort>());
}
