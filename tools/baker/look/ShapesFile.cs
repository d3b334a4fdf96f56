/*
 * Writes borders, rivers, lakes and province ids, then two meshes for each province, all converted
 * to world units. The file has no tags, so a reader must take the arrays in exactly this order.
 * Each province is cut into a fill and a wider skirt in map pixels, triangulated, and only then
 * converted.
 */
using System.Numerics;
using Clipper2Lib;

namespace MapRoom.Baker;

/// <summary>
/// Bakes the map's polylines and meshes. Triangulating the provinces takes a second, which no player
/// should wait.
/// </summary>
public sealed class ShapesFile(string map) : IBakedFile
{
    private const double SkirtWidth = 7, SkirtExactness = 1; // map pixels

    /// <summary>A fifth of a texel of the owners' render target: finer bends would only slow its repaint. Skirts close the gaps.</summary>
    private const double FillExactness = 0.4;
    private const int Decimals = 2;

    public string Name => $"map/{map}/shapes.bin";

    public byte[] Bake(MapPlan plan)
    {
        var file = new ArrayWriter();
        var drawing = plan.Drawing;
        var lines = plan.Lines;
        var space = plan.Space;
        file.Add<(int, int)>(drawing.Sides);
        AddLines(lines.Borders, space, file);
        // Repeats a river's width for each of its lines: three lines give three equal entries.
        file.Add<int>([.. drawing.Decor.rivers.SelectMany(river => river.lines.Select(_ => river.width))]);
        AddLines(lines.Rivers, space, file);
        AddLines(lines.Lakes, space, file);
        file.Add<int>([.. drawing.Provinces.Select(province => province.id)]);
        // Cutting runs in parallel, but AsOrdered keeps the meshes in the order of the ids above.
        // Writing waits for the finished array, because the writer appends to one stream.
        var shapes = drawing.Provinces.AsParallel().AsOrdered().Select(province => Cut(province, lines)).ToArray();
        foreach (var (fill, skirt) in shapes)
        {
            AddMesh(fill, space, file);
            AddMesh(skirt, space, file);
        }
        return file.ToBytes();
    }

    private static void AddLines(Vector2[][] lines, MapSpace space, ArrayWriter file) =>
        file.AddRows(Array.ConvertAll(lines, line => Array.ConvertAll(line, space.ToWorld)));

    /// <summary>
    /// The skirt is the whole province grown by 7 pixels, not just a rim, so it also lies beneath
    /// the fill.
    /// </summary>
    private static (PathsD Fill, PathsD Skirt) Cut(DrawnProvince province, HandDrawing lines)
    {
        var drawn = new PathsD(province.rings.Concat(province.holes).Select(ring => ToPath(MapDrawing.Ring(ring, lines.Borders))));
        var rings = Clipper.Union(drawn, FillRule.EvenOdd); // turns holes the other way round, as the next steps want it
        var wider = Clipper.SimplifyPaths(Clipper.InflatePaths(rings, SkirtWidth, JoinType.Miter, EndType.Polygon), SkirtExactness);
        // Simplifying can make outlines cross, so each is united once more before it is
        // triangulated.
        return (Triangulate(Clipper.Union(Clipper.SimplifyPaths(rings, FillExactness), FillRule.NonZero)),
            Triangulate(Clipper.Union(wider, FillRule.NonZero)));
    }

    private static PathD ToPath(List<Vector2> ring) => [.. ring.Select(point => new PointD(point.X, point.Y))];

    private static PathsD Triangulate(PathsD rings)
    {
        Clipper.Triangulate(rings, Decimals, out var triangles, useDelaunay: false);
        return triangles;
    }

    private static void AddMesh(PathsD triangles, MapSpace space, ArrayWriter file)
    {
        // Gives each distinct corner the next free index, so two triangles with a common edge need
        // 4 corners and 6 indices. Indices have 16 bits, which limits a mesh to 65,536 corners.
        Dictionary<Vector2, ushort> corners = [];
        var indices = triangles.SelectMany(triangle => triangle).Select(point =>
        {
            var corner = space.ToWorld(new Vector2((float)point.x, (float)point.y));
            corners.TryAdd(corner, (ushort)corners.Count);
            return corners[corner];
        }).ToArray();
        // Needs the indices computed first, as that fills the dictionary. Keys must come out in
        // the order of insertion to match them, so nothing may be removed.
        file.Add<Vector2>([.. corners.Keys]);
        file.Add<ushort>(indices);
    }
}
