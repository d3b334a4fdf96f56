using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A circle on the ground in world units. Warnings show how far the enemy reaches.</summary>
public readonly record struct RangeCircle(Vector2 center, float radius, bool isWarning);
