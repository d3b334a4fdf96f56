using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class ZoomTests
{
    private static readonly Vector2 Centre = new(640, 360);

    public static TheoryData<MapViewCameraZoomLevel, MapViewCameraZoomLevel, float> Flights()
    {
        var flights = new TheoryData<MapViewCameraZoomLevel, MapViewCameraZoomLevel, float>();
        foreach (var from in Enum.GetValues<MapViewCameraZoomLevel>())
            foreach (var to in Enum.GetValues<MapViewCameraZoomLevel>())
                flights.Add(from, to, from < to ? 1 / 60f : 1 / 144f);
        return flights;
    }

    [Theory]
    [MemberData(nameof(Flights))]
    public void Every_level_is_reached_from_every_other_through_neighbours(
        MapViewCameraZoomLevel from, MapViewCameraZoomLevel to, float frame)
    {
        var view = new CameraFixture(from);
        var passed = new List<MapViewCameraZoomLevel> { from };
        var isThere = false;
        view.Camera.OnCameraZoomChanged += (level, _, _) => passed.Add(level);

        view.Camera.SetZoomLevel(to, () => isThere = true);
        view.Frames.Run(1000, frame);

        Assert.True(isThere);
        Assert.Equal(to, view.Camera.currentZoomLevel);
        Assert.All(passed.Zip(passed.Skip(1)), step => Assert.InRange(Math.Abs(step.First - step.Second), 0, 1));
    }

    [Fact]
    public void Wherever_the_wheel_stops_the_map_has_the_whole_look_of_its_level()
    {
        var view = new CameraFixture(MapViewCameraZoomLevel.X5View2DDiplomatic);
        var fade = new MapLookFade(view.Frames.Stage, new DevicePerformanceLevelProvider());
        var previous = view.Camera.currentZoomLevel;
        fade.InitializeForMapZoomLevel(previous, 0, 0);
        view.Camera.OnCameraZoomChanged += (level, field, angle) =>
        {
            fade.SyncWithMapCameraZoom(level, previous, field, angle);
            previous = level;
        };

        for (var notch = 0; notch < 25; notch++)
        {
            view.Camera.PrepareForZoom();
            view.Camera.ZoomIn(Centre, 0);
            view.Camera.ZoomIn(Centre, 0.05f);
            view.Frames.Run(30);
            Assert.Equal(MapLook.At(view.Camera.currentZoomLevel), fade.look);
        }
        Assert.Equal(MapViewCameraZoomLevel.X1View3D, view.Camera.currentZoomLevel);
    }

    [Fact]
    public void A_level_that_cannot_be_reached_still_calls_back()
    {
        var view = new CameraFixture();
        MapZoomLevelSettings[] withGap =
            [.. view.Levels.levels.Select(level => level.zoomLevel == MapViewCameraZoomLevel.X4View2DPolitical
                ? level with { minFieldOfView = 90 }
                : level)];
        var routine = new MapViewCameraZoomRoutine(view.Levels with { levels = withGap }, view.Frames, view.Frames.Stage);
        var isOver = false;

        routine.Start(60, 90);
        routine.ZoomTo(MapViewCameraZoomLevel.X4View2DPolitical, Centre, () => isOver = true);
        view.Frames.Run(1000);

        Assert.True(isOver);
    }

    [Fact]
    public void A_pinch_changes_the_picture_by_what_the_fingers_moved_since_the_last_call()
    {
        var view = new CameraFixture();
        var before = view.Eye.FieldOfView;
        view.Camera.PrepareForZoom();
        view.Camera.ZoomIn(Centre, 0.5f); // the first call only starts the pinch
        view.Camera.ZoomOut(Centre, 0.45f);
        view.Frames.Run(30);

        Assert.Equal(before + 6, view.Eye.FieldOfView, 0.01f);
    }

    [Fact]
    public void Pinches_stop_at_the_ends_of_the_levels()
    {
        var view = new CameraFixture(MapViewCameraZoomLevel.X1View3D);
        view.Camera.PrepareForZoom();
        for (var distance = 0f; distance < 3; distance += 0.05f)
        {
            view.Camera.ZoomIn(Centre, distance);
            view.Frames.Run(2);
        }

        Assert.Equal(20, view.Eye.FieldOfView, 0.02f);
        Assert.Equal(50, view.Eye.Pitch, 0.02f);
    }

    [Fact]
    public void What_lies_below_the_pointer_stays_there_while_zooming()
    {
        var view = new CameraFixture();
        var pointer = new Vector2(900, 250);
        var before = view.Camera.GetWorldPointAtScreenViewport(900 / 1280f, 1 - 250 / 720f);
        view.Camera.PrepareForZoom();
        for (var (notch, distance) = (0, 0f); notch < 12; notch++, distance += 0.05f)
        {
            view.Camera.ZoomIn(pointer, distance);
            view.Frames.Run(10);
        }

        Assert.True(view.Camera.currentZoomLevel < MapViewCameraZoomLevel.X3View2DLandscape);
        Assert.Equal(0, Vector3.Distance(before, view.Camera.GetWorldPointAtScreenViewport(900 / 1280f, 1 - 250 / 720f)), 0.01f);
    }
}
