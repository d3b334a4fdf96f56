using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A province as triangles on the ground. The skirt below is a little larger, so that no gaps open between neighbours.</summary>
public sealed record ProvinceFill(int provinceId, bool isLand, Vector2[] skirt, Vector2[] fill);
