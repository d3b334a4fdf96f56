using System.Numerics;

namespace MapRoom.World;

/// <summary>Tells which province lies under a point of the flat map.</summary>
public interface IProvincesTouchGrid
{
    /// <summary>−1 outside the map.</summary>
    int GetProvinceAt(Vector3 point);
}
