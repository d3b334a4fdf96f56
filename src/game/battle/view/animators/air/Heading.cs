using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Between a figure's turn angle, in degrees from south towards east, and directions on the map.</summary>
public static class Heading
{
    public const float East = 90, North = 180, West = 270;

    public static Vector3 ToDirection(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector3(sin, 0, -cos);
    }

    public static float Of(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, -direction.Z));

    /// <summary>The same angle from 0 up to 360.</summary>
    public static float Normalize(float angle) => angle - 360 * MathF.Floor(angle / 360);

    /// <summary>The shorter turn from one angle to another; positive to the left.</summary>
    public static float GetTurn(float from, float to) => Normalize(to - from + 180) - 180;
}
