using System.Numerics;

namespace MapRoom.World;

/// <summary>The terrain mesh's vertex heights, row by row from the north-west corner. Queries match the drawn surface exactly.</summary>
public sealed class TerrainHeights(IMapGeneralConfig mapConfig, int columns, float[] corners)
{
    private readonly Vector2 _northWest = new(-mapConfig.mapWidthInWorldUnits, mapConfig.mapHeightInWorldUnits);
    private readonly float[] _corners = corners;

    public int columns { get; } = columns;
    public int rows => _corners.Length / (columns + 1) - 1;

    /// <summary>One more in each row and column than there are squares.</summary>
    public ReadOnlySpan<float> corners => _corners;

    /// <summary>Length of a square's side in the world.</summary>
    public float squareSize => mapConfig.mapWidthInWorldUnits * mapConfig.terrainScale / columns;

    /// <summary>Height of the corner at the upper left of a square; the last column and row of corners lie on the map's edge.</summary>
    public float CornerAt(int column, int row) => _corners[row * (columns + 1) + column];

    /// <summary>The height of the ground at a place of the world (east, north).</summary>
    public float HeightAt(Vector2 place)
    {
        var x = Math.Clamp((place.X - _northWest.X) / squareSize, 0, columns);
        var y = Math.Clamp((_northWest.Y - place.Y) / squareSize, 0, rows);
        var column = Math.Min((int)x, columns - 1);
        var row = Math.Min((int)y, rows - 1);
        var north = float.Lerp(CornerAt(column, row), CornerAt(column + 1, row), x - column);
        var south = float.Lerp(CornerAt(column, row + 1), CornerAt(column + 1, row + 1), x - column);
        return float.Lerp(north, south, y - row);
    }
}
