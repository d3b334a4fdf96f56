/*
 * Answers height queries from a grid: a world point becomes a row and a column, and the highest of
 * up to nine squares around it is the result.
 */
using System.Numerics;

namespace MapRoom.World;

/// <summary>Heights of squares of the world, from the south-west corner.</summary>
public sealed class HeightMatrix(IMapGeneralConfig mapConfig, IReadOnlyList<float[]> heightMap) : IHeightMatrix
{
    /// <summary>
    /// The world is twice the flat map, so its edge lies a whole flat width from the centre, not
    /// half.
    /// </summary>
    private readonly float _west = -mapConfig.mapWidthInWorldUnits;
    private readonly float _south = -mapConfig.mapHeightInWorldUnits;
    /// <summary>
    /// With 200 rows and a flat height of 50, the world is 100 high, which gives 2 squares per
    /// unit.
    /// </summary>
    private readonly float _squaresPerUnit = heightMap.Count / (mapConfig.mapHeightInWorldUnits * mapConfig.terrainScale);

    public float GetAvgHeightAt(Vector3 point)
    {
        var row = (int)((point.Z - _south) * _squaresPerUnit);
        var column = (int)((point.X - _west) * _squaresPerUnit);
        return row >= 0 && row < heightMap.Count && column >= 0 && column < heightMap[row].Length ? HighestAround(row, column) : -1;
    }

    private float HighestAround(int row, int column)
    {
        // Starting at 0 makes ground below zero count as 0.
        var highest = 0f;
        for (var r = Math.Max(0, row - 1); r <= Math.Min(row + 1, heightMap.Count - 1); r++)
            for (var c = Math.Max(0, column - 1); c <= Math.Min(column + 1, heightMap[r].Length - 1); c++)
                highest = Math.Max(highest, heightMap[r][c]);
        return highest;
    }
}
