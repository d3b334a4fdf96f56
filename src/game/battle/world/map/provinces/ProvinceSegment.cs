using System.Numerics;

namespace MapRoom.World;

/// <summary>A piece of a province's border on the flat map, and who lies behind it.</summary>
public readonly record struct ProvinceSegment(Vector2 start, Vector2 end, int neighbourProvinceId);
