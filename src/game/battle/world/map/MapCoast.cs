namespace MapRoom.World;

/// <summary>
/// The distance to the nearest coast in map pixels, positive on land, for each point of a picture of the whole map from its
/// north-west corner: an asset such as "map/europe/coast".
/// </summary>
public sealed record MapCoast(int width, Half[] distances)
{
    public int height => distances.Length / width;

    public static MapCoast Read(ArrayReader arrays) => new(arrays.Next<int>()[0], arrays.Next<Half>());
}
