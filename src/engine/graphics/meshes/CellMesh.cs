using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A static vertex buffer sorted by ground cell. Drawing takes one call per row of visible cells, or a single call when most of each
/// row is visible.
/// </summary>
public sealed class CellMesh<T> : IDisposable where T : struct, IVertexType
{
    private readonly CellGrid _grid;
    private readonly int[] _starts;
    private readonly VertexBuffer? _vertices;
    private readonly IndexBuffer? _indices;

    public CellMesh(GraphicsDevice device, CellMeshBuilder<T> builder)
    {
        _grid = builder.Grid;
        (var vertices, var indices, _starts) = builder.Join();
        if (indices.Length == 0)
            return;
        _vertices = new VertexBuffer(device, default(T).VertexDeclaration, vertices.Length, BufferUsage.WriteOnly);
        _vertices.SetData(vertices);
        _indices = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, indices.Length, BufferUsage.WriteOnly);
        _indices.SetData(indices);
    }

    public void Draw(Effect effect, GroundRect visible)
    {
        if (_vertices == null)
            return;
        var device = _vertices.GraphicsDevice;
        device.SetVertexBuffer(_vertices);
        device.Indices = _indices;
        effect.Apply();
        var west = _grid.Column(visible.West);
        var east = _grid.Column(visible.East);
        var north = _grid.Row(visible.North);
        var south = _grid.Row(visible.South);
        if (east - west >= _grid.Columns * 2 / 3)
            Draw(device, north * _grid.Columns, (south + 1) * _grid.Columns);
        else
            for (var row = north; row <= south; row++)
                Draw(device, row * _grid.Columns + west, row * _grid.Columns + east + 1);
    }

    public void Dispose()
    {
        _vertices?.Dispose();
        _indices?.Dispose();
    }

    private void Draw(GraphicsDevice device, int firstCell, int endCell)
    {
        var count = _starts[endCell] - _starts[firstCell];
        if (count > 0)
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, _starts[firstCell], count / 3);
    }
}
