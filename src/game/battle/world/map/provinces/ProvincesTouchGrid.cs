using System.Numerics;

namespace MapRoom.World;

/// <summary>The map's picture of provinces at half its size: one id for each square, from the north-west corner.</summary>
public sealed class ProvincesTouchGrid(IMapGeneralConfig mapConfig, IReadOnlyList<short[]> compressedPixelMap) : IProvincesTouchGrid
{
    public const int TOUCH_GRID_COMPRESSION_FACTOR = 2;

    private readonly float _west = -mapConfig.mapWidthInWorldUnits / 2;
    private readonly float _north = mapConfig.mapHeightInWorldUnits / 2;
    private readonly float _squaresPerUnit = (float)mapConfig.pixelsPerUnit / TOUCH_GRID_COMPRESSION_FACTOR;

    public int GetProvinceAt(Vector3 point)
    {
        var row = -(int)((point.Z - _north) * _squaresPerUnit);
        var column = (int)((point.X - _west) * _squaresPerUnit);
        return row >= 0 && row < compressedPixelMap.Count && column >= 0 && column < compressedPixelMap[row].Length
            ? compressedPixelMap[row][column]
            : -1;
    }
}
