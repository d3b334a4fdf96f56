using System.Numerics;

namespace MapRoom.World;

/// <summary>The middle of a province's name on the flat map, and its size: below 1 where the province is too narrow for it.</summary>
public sealed record ProvinceNamePlace(int provinceId, Vector2 enPosition, Vector2 ruPosition, float enSize, float ruSize);
