using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// A province as it was drawn, in map pixels (y to the south). A ring lists arcs: n is arc n as drawn, −n−1 is the same arc
/// backwards. Outer rings run clockwise, the mainland first.
/// </summary>
public sealed record DrawnProvince(
    int id, string code, bool sea, Vector2 troops, Vector2? town, Vector2? port, int[][] rings, int[][] holes);
