using System.Numerics;

namespace MapRoom.World;

/// <summary>
/// A signed distance field of the coast in map pixels, positive on land, from the north-west corner: an asset such as
/// "map/europe/coast".
/// </summary>
public sealed record MapCoast(int width, Half[] distances)
{
    public int height => distances.Length / width;

    /// <summary>The place counts east and south from the north-west corner, in widths of the map.</summary>
    public float GetDistanceAt(Vector2 place) =>
        (float)distances[Math.Clamp((int)(place.Y * width), 0, height - 1) * width + Math.Clamp((int)(place.X * width), 0, width - 1)];

    public static MapCoast Read(ArrayReader arrays) => new(arrays.Next<int>()[0], arrays.Next<Half>());
}
