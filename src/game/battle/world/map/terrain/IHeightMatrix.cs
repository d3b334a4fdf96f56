using System.Numerics;

namespace MapRoom.World;

/// <summary>The terrain's heights.</summary>
public interface IHeightMatrix
{
    /// <summary>The highest ground around a point of the world; −1 outside the map.</summary>
    float GetAvgHeightAt(Vector3 point);
}
