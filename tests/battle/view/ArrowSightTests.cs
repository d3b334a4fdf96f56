/*
 * Checks how arrows and markers get along on the screen: when a marker hides an arrow's head, and
 * where an arrow stops so that its tip stays in view. Begin sets the camera's pitch and prepares a
 * frame, the frame turns an arrow into a course, and ArrowSight judges that course against marker
 * boxes. Begin must come first, because At and TipOf project through the same camera.
 */
using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ArrowSightTests
{
    /// <summary>
    /// In screen pixels, so a marker covers 78 by 42.
    /// </summary>
    private static readonly Vector2 HalfMarker = new(39, 21);
    private readonly Camera _camera = new(new Screen(1280, 720, device: null)) { Position = new Vector3(0, 7.5f, 0), FieldOfView = 60 };

    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(0, false)]
    public void A_marker_on_the_way_hides_only_a_head_that_lies_below_it(float place, bool isHidden)
    {
        var frame = Begin(MapViewCameraZoomLevel.X3View2DLandscape, pitch: 90);
        var course = frame.GetCourse(Arrow(new Vector3(-3, 0, 0), new Vector3(2.5f, 0, 0)));
        Assert.Equal(isHidden, ArrowSight.IsHeadHidden(course, frame, [At(new Vector3(place, 0, 0))]));
    }

    [Fact]
    public void A_near_arrow_from_the_north_stops_at_the_marker_above_its_target()
    {
        var frame = Begin(MapViewCameraZoomLevel.X2View3D, pitch: 70);
        // Runs south from z = 2 to the origin, so the marker at z = 0.6 stands in its way shortly
        // before the end.
        var arrow = Arrow(new Vector3(0, 0, 2), Vector3.Zero);
        var course = frame.GetCourse(arrow);
        var marker = At(new Vector3(0, 0, 0.6f));

        var stopped = ArrowSight.StopAt(marker, arrow, course, frame);

        // Makes sure that the tip was covered to begin with; otherwise the next assertion would
        // prove nothing.
        Assert.True(marker.Covers(TipOf(course)));
        Assert.False(marker.Covers(TipOf(stopped)));
        // A marker at z = -1 lies beyond the target, so the course must come back unchanged.
        Assert.Equal(course, ArrowSight.StopAt(At(new Vector3(0, 0, -1)), arrow, course, frame));
    }

    private static CommandArrow Arrow(Vector3 source, Vector3 destination) =>
        new(1, 2, BattleCommandType.Attack, source, destination, shownTime: 0);

    private MarkerBox At(Vector3 place) => new(null!, default, default, _camera.ToScreen(place), HalfMarker);

    /// <summary>
    /// A course is flat, so its Y is the world's Z, and the tip is lifted to OverGround before it
    /// is projected.
    /// </summary>
    private Vector2 TipOf(ArrowCourse course) =>
        _camera.ToScreen(new Vector3(course.At(course.Length).X, ArrowCourse.OverGround, course.At(course.Length).Y));

    private MapFrame Begin(MapViewCameraZoomLevel level, float pitch)
    {
        // Set before the frame begins, so that the frame and the later projections see the same
        // camera.
        _camera.Pitch = pitch;
        var fade = new MapLookFade(new Frames().Stage, new DevicePerformanceLevelProvider());
        fade.InitializeForMapZoomLevel(level, distanceFromMap: 0, rotationAngle: 0);
        var frame = new MapFrame(_camera, fade, new Stub<IDevicePerformanceLevelProvider>().Object);
        frame.Begin(time: 1);
        return frame;
    }
}
