using System.Numerics;

namespace MapRoom.World;

/// <summary>The middle of a province's name on the flat map. Longer words need other places to keep clear of buildings.</summary>
public sealed record ProvinceNamePlace(int provinceId, Vector2 enPosition, Vector2 ruPosition);
