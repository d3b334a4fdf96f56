using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The per-frame constants that all render passes share.</summary>
public sealed class MapFrame(Camera camera, MapLookFade fade, IDevicePerformanceLevelProvider performance)
{
    /// <summary>World units: the highest peak with a tree on it.</summary>
    public const float HighestGround = 1.8f;

    /// <summary>The style's sizes are pixels on a screen of this height.</summary>
    private const float StyleHeight = 720;

    private const float SlantedPitch = 62;

    public Matrix4x4 ViewProjection { get; private set; }
    public GroundRect Visible { get; private set; }
    public MapLook Look { get; private set; }
    public float Time { get; private set; }

    /// <summary>Weak devices and flat maps do without.</summary>
    public bool HasShadows => !Look.isFlat && performance.level != DevicePerformanceLevel.Low;

    /// <summary>Screen pixels for a pixel of the style.</summary>
    public float StyleScale { get; private set; }

    /// <summary>Screen pixels per world unit: at distance one, and at the centre of the screen.</summary>
    public float Focal { get; private set; }
    public float PixelsPerUnit { get; private set; }

    /// <summary>0 where the camera looks aslant, 1 where it looks straight down.</summary>
    public float Steepness => Math.Clamp((camera.Pitch - SlantedPitch) / (90 - SlantedPitch), 0, 1);

    public Vector2 ScreenSize => new(camera.Screen.Width, camera.Screen.Height);

    public void Begin(float time)
    {
        ViewProjection = camera.ViewProjection;
        Visible = camera.VisibleGround(HighestGround);
        Look = fade.look;
        Time = time;
        StyleScale = camera.Screen.Height / StyleHeight;
        Focal = camera.Focal;
        PixelsPerUnit = Focal * MathF.Sin(camera.Pitch * MathF.PI / 180) / camera.Position.Y;
    }

    public Vector2 ToScreen(Vector3 world) => camera.ToScreen(world);

    /// <summary>World units of about so many screen pixels. They only double or halve, so a pattern keeps its place in a zoom.</summary>
    public float ToSteadyLength(float pixels) => MathF.Pow(2, MathF.Round(MathF.Log2(pixels / PixelsPerUnit)));

    public ArrowCourse GetCourse(CommandArrow arrow) => ArrowCourse.Of(arrow, Look.relief, pixel: StyleScale / PixelsPerUnit);
}
