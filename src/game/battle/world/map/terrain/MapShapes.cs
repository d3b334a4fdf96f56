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
        return new MapShapes(borders, rivers, lakes,
            Array.ConvertAll(ids, id => new ProvinceShape(id, ReadMesh(arrays), ReadMesh(arrays))));
    }

    private static FlatMesh ReadMesh(ArrayReader arrays) => new(arrays.Next<Vector2>(), arrays.Next<ushort>());
}
