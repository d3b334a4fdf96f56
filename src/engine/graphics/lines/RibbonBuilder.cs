using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Builds triangle strips that follow the terrain. A vertex holds the sideways direction (x and z of the normal), its side (y, +1 to
/// the right) and the distance along the line. The vertex shader extrudes it in screen pixels, so lines stay sharp at every zoom.
/// </summary>
public sealed class RibbonBuilder(CellGrid grid, Func<Vector2, float> heightAt)
{
    private const float LongestMitre = 1.6f;

    private readonly CellMeshBuilder<VertexPositionNormalTexture> _mesh = new(grid);

    /// <summary>Adds a line of ground points (x east, y north); one that ends where it begins is closed.</summary>
    public void Add(ReadOnlySpan<Vector2> line) => AddStrip(line, leftSide: -1, rightSide: 1);

    /// <summary>
    /// Adds a wide line with an edge in its middle and a lift that falls towards both sides. So the depth test keeps the
    /// nearest piece of line at every pixel; without it, wide ribbons overlap in bends and show spikes.
    /// </summary>
    public void AddRoof(ReadOnlySpan<Vector2> line)
    {
        AddStrip(line, leftSide: -1, rightSide: 0);
        AddStrip(line, leftSide: 0, rightSide: 1);
    }

    public CellMesh<VertexPositionNormalTexture> Build(GraphicsDevice device) => new(device, _mesh);

    private void AddStrip(ReadOnlySpan<Vector2> line, int leftSide, int rightSide)
    {
        var along = 0f;
        var lastCell = -1;
        var last = 0;
        for (var i = 1; i < line.Length; i++)
        {
            var middle = (line[i - 1] + line[i]) / 2;
            var cell = grid.CellAt(middle.X, middle.Y);
            if (cell != lastCell)
                last = AddPair(cell, line, i - 1, along, leftSide, rightSide);
            along += Vector2.Distance(line[i - 1], line[i]);
            var next = AddPair(cell, line, i, along, leftSide, rightSide);
            _mesh.AddSquare(cell, last, last + 1, next + 1, next);
            last = next;
            lastCell = cell;
        }
    }

    private int AddPair(int cell, ReadOnlySpan<Vector2> line, int i, float along, int leftSide, int rightSide)
    {
        var sideways = SidewaysAt(line, i);
        var place = new Vector3(line[i].X, heightAt(line[i]), line[i].Y);
        var left = _mesh.AddVertex(cell, new(place, new Vector3(sideways.X, leftSide, sideways.Y), new Vector2(along, 0)));
        _mesh.AddVertex(cell, new(place, new Vector3(sideways.X, rightSide, sideways.Y), new Vector2(along, 0)));
        return left;
    }

    private static Vector2 SidewaysAt(ReadOnlySpan<Vector2> line, int i)
    {
        var isClosed = line[0] == line[^1];
        var before = i > 0 ? line[i] - line[i - 1] : isClosed ? line[^1] - line[^2] : line[1] - line[0];
        var after = i < line.Length - 1 ? line[i + 1] - line[i] : isClosed ? line[1] - line[0] : before;
        var one = RightOf(before);
        var other = RightOf(after);
        var sum = one + other;
        return sum.LengthSquared() < 0.05f ? one : sum / MathF.Max(sum.LengthSquared() / 2, sum.Length() / LongestMitre);
    }

    private static Vector2 RightOf(Vector2 way) => Vector2.Normalize(new Vector2(way.Y, -way.X) + new Vector2(1e-9f));
}
