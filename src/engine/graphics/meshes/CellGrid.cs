namespace MapRoom.Engine.Graphics;

/// <summary>Divides the ground into cells for culling.</summary>
public sealed record CellGrid(GroundRect Ground, int Columns, int Rows)
{
    public int Count => Columns * Rows;

    public int CellAt(float x, float z) => Row(z) * Columns + Column(x);

    public int Column(float x) => Math.Clamp((int)((x - Ground.West) / Ground.Width * Columns), 0, Columns - 1);

    /// <summary>Rows run from north to south.</summary>
    public int Row(float z) => Math.Clamp((int)((Ground.North - z) / Ground.Depth * Rows), 0, Rows - 1);
}
