using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// The eye on the world. It looks north and down by its pitch; rules measure with it, so it knows no window library.
/// It alone mirrors the left-handed world for the right-handed matrices of the window library.
/// </summary>
public sealed class Camera(Screen screen)
{
    private const float Near = 1, Far = 60;

    public Screen Screen => screen;
    public Vector3 Position { get; set; }

    /// <summary>Degrees; 90 looks straight down.</summary>
    public float Pitch { get; set; } = 90;

    /// <summary>The vertical angle of the picture in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Screen pixels that a world unit takes at the distance one.</summary>
    public float Focal => screen.Height / (2 * MathF.Tan(Radians(FieldOfView) / 2));

    private Vector3 Forward => new(0, -MathF.Sin(Radians(Pitch)), MathF.Cos(Radians(Pitch)));
    private Vector3 Up => new(0, MathF.Cos(Radians(Pitch)), MathF.Sin(Radians(Pitch)));

    public Matrix4x4 ViewProjection
    {
        get
        {
            var (eye, forward, up) = (Mirror(Position), Mirror(Forward), Mirror(Up));
            return Matrix4x4.CreateScale(1, 1, -1) * Matrix4x4.CreateLookAt(eye, eye + forward, up)
                * Matrix4x4.CreatePerspectiveFieldOfView(Radians(FieldOfView), (float)screen.Width / screen.Height, Near, Far);
        }
    }

    /// <summary>The direction in which a place of the picture lies, from (0, 0), lower left, to (1, 1).</summary>
    public Vector3 DirectionThrough(float viewportX, float viewportY)
    {
        var half = MathF.Tan(Radians(FieldOfView) / 2);
        var right = (2 * viewportX - 1) * half * screen.Width / screen.Height;
        return Vector3.Normalize(Forward + Vector3.UnitX * right + Up * ((2 * viewportY - 1) * half));
    }

    /// <summary>The point at this depth in front of the camera that a place of the picture shows.</summary>
    public Vector3 PointAtDepth(float viewportX, float viewportY, float depth)
    {
        var direction = DirectionThrough(viewportX, viewportY);
        return Position + direction * (depth / Vector3.Dot(direction, Forward));
    }

    /// <summary>Where the line of sight meets the ground at height 0; none when it looks above the horizon.</summary>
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

    /// <summary>The rectangle of the ground that holds everything in the picture, also mountains of this height that reach into it from the south.</summary>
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
