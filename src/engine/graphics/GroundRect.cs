using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>A rectangle of the ground in world units; x runs east, z north.</summary>
public readonly record struct GroundRect(float West, float South, float East, float North)
{
    public float Width => East - West;
    public float Depth => North - South;

    /// <summary>
    /// West edge, north edge, width and depth: the uniform with which shaders map world positions to texture coordinates.
    /// </summary>
    public Vector4 Place => new(West, North, Width, Depth);

    /// <summary>A top-down orthographic projection of this rectangle.</summary>
    public Matrix4x4 Projection => new(
        2 / Width, 0, 0, 0,
        0, 0, 0, 0,
        0, 2 / Depth, 0, 0,
        (East + West) / -Width, (North + South) / -Depth, 0.5f, 1);

    public static GroundRect Around(Vector2 middle, Vector2 size) =>
        new(middle.X - size.X / 2, middle.Y - size.Y / 2, middle.X + size.X / 2, middle.Y + size.Y / 2);

    public bool Contains(GroundRect other) => other.West >= West && other.South >= South && other.East <= East && other.North <= North;

    public bool Contains(Vector3 place) => place.X >= West && place.X <= East && place.Z >= South && place.Z <= North;

    public GroundRect Grow(float by) => new(West - by, South - by, East + by, North + by);
}
