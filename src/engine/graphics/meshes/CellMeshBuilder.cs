using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Collects triangles by ground cell. It needs no graphics device, so any thread may fill it.</summary>
public sealed class CellMeshBuilder<T>(CellGrid grid) where T : struct, IVertexType
{
    private readonly List<T>?[] _vertices = new List<T>?[grid.Count];
    private readonly List<int>?[] _indices = new List<int>?[grid.Count];

    public CellGrid Grid => grid;

    /// <summary>Returns the vertex's index within its cell.</summary>
    public int AddVertex(int cell, in T vertex)
    {
        var vertices = _vertices[cell] ??= [];
        vertices.Add(vertex);
        return vertices.Count - 1;
    }

    public void AddSquare(int cell, int a, int b, int c, int d)
    {
        AddTriangle(cell, a, b, c);
        AddTriangle(cell, a, c, d);
    }

    /// <summary>Concatenates the cells and returns where each one's indices start.</summary>
    internal (T[] Vertices, int[] Indices, int[] Starts) Join()
    {
        var vertices = new T[_vertices.Sum(cell => cell?.Count ?? 0)];
        var indices = new int[_indices.Sum(cell => cell?.Count ?? 0)];
        var starts = new int[grid.Count + 1];
        for (int cell = 0, vertex = 0, index = 0; cell < grid.Count; cell++)
        {
            foreach (var corner in _indices[cell] ?? [])
                indices[index++] = vertex + corner;
            _vertices[cell]?.CopyTo(vertices, vertex);
            vertex += _vertices[cell]?.Count ?? 0;
            starts[cell + 1] = index;
        }
        return (vertices, indices, starts);
    }

    private void AddTriangle(int cell, int a, int b, int c)
    {
        var indices = _indices[cell] ??= [];
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
    }
}
