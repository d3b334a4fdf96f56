using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A circle on the ground in world units.</summary>
public readonly record struct RangeCircle(Vector2 center, float radius, Rgba color)
{
    /// <summary>Reddish circles show how far the enemy reaches.</summary>
    public bool isWarning => color.R > color.G;
}
