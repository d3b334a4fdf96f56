using System.Numerics;

namespace MapRoom.World;

/// <summary>The common border of two provinces, or of one and the map's edge (0). Lines that meet share their end exactly.</summary>
/// <param name="points">From the start to the end.</param>
/// <param name="right">The province to the right of somebody who walks along it.</param>
/// <param name="left">The province to the left.</param>
public sealed record MapBorder(Vector2[] points, int right, int left);
