using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A line of sight; the direction has length one.</summary>
public readonly record struct MapRay(Vector3 origin, Vector3 direction)
{
    public Vector3 PointAt(float height) => origin + direction * ((height - origin.Y) / direction.Y);
}
