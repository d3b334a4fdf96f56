using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>The directional light on models. It never moves, so lighting is baked into the vertices.</summary>
public static class SolidLight
{
    private const float Shade = 0.74f, Sun = 0.46f;

    /// <summary>From the upper left, towards the viewer.</summary>
    private static readonly Vector3 ToSun = Vector3.Normalize(new Vector3(-0.9f, 1.25f, 0.42f));

    /// <summary>How far a shadow moves east and north for each unit of height.</summary>
    public static Vector2 ShadowSlant => new(-ToSun.X / ToSun.Y, -ToSun.Z / ToSun.Y);

    /// <summary>The brightness of a surface with this world normal.</summary>
    public static float On(Vector3 normal) => Shade + Sun * MathF.Max(0, Vector3.Dot(Vector3.Normalize(normal), ToSun));
}
