using System.Numerics;

namespace MapRoom.Baker;

/// <summary>The drawing of a map with the province on either side of each arc.</summary>
public sealed class MapDrawing
{
    private readonly DrawingFile _file;

    public MapDrawing(string folder)
    {
        Folder = folder;
        _file = Json.Read<DrawingFile>(Path.Combine(folder, "provinces.json"), "provinces");
        Decor = Json.Read<DecorFile>(Path.Combine(folder, "decor.json"), "decor");
        Arcs = Array.ConvertAll(_file.arcs, ToPoints);
        Sides = new (int, int)[Arcs.Length];
        foreach (var province in Provinces)
            foreach (var arc in province.rings.Concat(province.holes).SelectMany(ring => ring))
                if (arc >= 0)
                    Sides[arc].Right = province.id;
                else
                    Sides[-arc - 1].Left = province.id;
    }

    public string Folder { get; }
    public DecorFile Decor { get; }
    public int Width => _file.width;
    public int Height => _file.height;

    /// <summary>In the order of their ids, which follow each other.</summary>
    public DrawnProvince[] Provinces => _file.provinces;
    public Vector2[][] Arcs { get; }

    /// <summary>The provinces to the right and to the left of each arc; 0 lies beyond the map's edge.</summary>
    public (int Right, int Left)[] Sides { get; }

    public DrawnProvince Get(int id) => Provinces[id - Provinces[0].id];

    public bool IsLand(int id) => id > 0 && !Get(id).sea;

    public static Vector2[] ToPoints(float[] numbers) => [.. numbers.Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];

    /// <summary>The points of a ring made from these lines, one for each arc; the last point is the first one again.</summary>
    public static List<Vector2> Ring(IReadOnlyList<int> arcs, IReadOnlyList<Vector2[]> lines)
    {
        List<Vector2> ring = [];
        foreach (var arc in arcs)
            ring.AddRange((arc >= 0 ? lines[arc] : lines[-arc - 1].Reverse()).Skip(ring.Count > 0 ? 1 : 0));
        return ring;
    }
}
