using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A perspective camera that looks north, pitched down. It uses System.Numerics only, so rules can use it. It is the one place where
/// the left-handed world is mirrored for MonoGame's right-handed matrices.
/// </summary>
public sealed class Camera(Screen screen)
{
    private const float Near = 1, Far = 60;

    public Screen Screen => screen;
    public Vector3 Position { get; set; }

    /// <summary>Degrees; 90 looks straight down.</summary>
    public float Pitch { get; set; } = 90;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>The focal length in pixels.</summary>
    public float Focal => screen.Height / (2 * MathF.Tan(Radians(FieldOfView) / 2));

    private Vector3 Forward => new(0, -MathF.Sin(Radians(Pitch)), MathF.Cos(Radians(Pitch)));
    private Vector3 Up => new(0, MathF.Cos(Radians(Pitch)), MathF.Sin(Radians(Pitch)));

    public Matrix4x4 ViewProjection
    {
        get
        {
            var eye = Mirror(Position);
            var forward = Mirror(Forward);
            var up = Mirror(Up);
            return Matrix4x4.CreateScale(1, 1, -1) * Matrix4x4.CreateLookAt(eye, eye + forward, up)
                * Matrix4x4.CreatePerspectiveFieldOfView(Radians(FieldOfView), (float)screen.Width / screen.Height, Near, Far);
        }
    }

    /// <summary>The ray direction through a viewport point: (0, 0) is lower left, (1, 1) upper right.</summary>
    public Vector3 DirectionThrough(float viewportX, float viewportY)
    {
        var half = MathF.Tan(Radians(FieldOfView) / 2);
        var right = (2 * viewportX - 1) * half * screen.Width / screen.Height;
        return Vector3.Normalize(Forward + Vector3.UnitX * right + Up * ((2 * viewportY - 1) * half));
    }

    /// <summary>Unprojects a viewport point at this view depth.</summary>
    public Vector3 PointAtDepth(float viewportX, float viewportY, float depth)
    {
        var direction = DirectionThrough(viewportX, viewportY);
        return Position + direction * (depth / Vector3.Dot(direction, Forward));
    }

    /// <summary>Where the ray meets the plane y = 0; null above the horizon.</summary>
    public Vector3? PointOnGround(float viewportX, float viewportY)
    {
        var direction = DirectionThrough(viewportX, viewportY);
        return direction.Y < -1e-4f ? Position - direction * (Position.Y / direction.Y) : null;
    }

    /// <summary>Pixels from the upper left corner.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var place = world - Position;
        var scale = Focal / Vector3.Dot(place, Forward);
        return new Vector2(screen.Width / 2f + place.X * scale, screen.Height / 2f - Vector3.Dot(place, Up) * scale);
    }

    /// <summary>Bounds of the visible ground, extended south for terrain of this height that reaches into view.</summary>
    public GroundRect VisibleGround(float highest)
    {
        var near = PointOnGround(0, 0) ?? Position;
        var far = PointOnGround(1, 1) ?? Position + new Vector3(Far, 0, Far);
        var reach = MathF.Max(Position.X - near.X, far.X - Position.X);
        var south = MathF.Min(near.Z, float.Lerp(near.Z, Position.Z, highest / Position.Y));
        return new GroundRect(Position.X - reach, south, Position.X + reach, far.Z);
    }

    private static Vector3 Mirror(Vector3 place) => place with { Z = -place.Z };

    private static float Radians(float degrees) => degrees * (MathF.PI / 180);
}
