using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A circle on the ground in world units.</summary>
public readonly record struct RangeCircle(Vector2 center, float radius, Rgba color);
