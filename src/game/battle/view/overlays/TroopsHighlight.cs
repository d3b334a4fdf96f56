using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Two circles that grow and fade, one after the other, for ever. On weak devices it is one that stays as it is.</summary>
public readonly record struct TroopsHighlight(Vector2 center, float radius, float speed, float startTime, bool isStill)
{
    private const float SecondCircleDelay = 1, StillShare = 0.75f;

    /// <summary>Size and opacity of a circle at this time; both 0 before it starts.</summary>
    public (float Radius, float Opacity) GetCircle(int index, float time)
    {
        if (isStill)
            return index == 0 ? (StillShare * radius, 1) : default;
        var age = time - startTime - index * SecondCircleDelay;
        if (age < 0)
            return default;
        var part = age / speed % 1;
        return (radius * part, 1 - MathF.Abs(2 * part - 1));
    }
}
