using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Where something was drawn last: its middle and half its size, in pixels of the screen.</summary>
public readonly record struct ScreenPlace(Vector2 middle, Vector2 half)
{
    public bool Covers(Vector2 pixel) => Vector2.LessThanAll(Vector2.Abs(pixel - middle), half);
}
