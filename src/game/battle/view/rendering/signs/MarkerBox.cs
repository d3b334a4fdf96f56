using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>One troops marker on the screen.</summary>
public record struct MarkerBox(ProvinceTroopsItem Item, Side Side, MarkerStyle Style, Vector2 Middle, Vector2 Half)
{
    public readonly bool Covers(Vector2 pixel) => Vector2.LessThanAll(Vector2.Abs(pixel - Middle), Half);
}
