using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A rectangle of the flat map, turned by degrees around its centre. Its size is zero when there is none.</summary>
public readonly record struct LabelRectangle(Vector2 center, Vector2 size, float angle)
{
    public float area => size.X * size.Y;
}
