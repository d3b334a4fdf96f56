/*
 * Checks where the map camera looks after moves, drags, resizing and glides, and that it stays
 * within the map. Each test builds its own CameraFixture and reads ground points through the
 * viewport. Moves without a duration are checked at once; smooth moves and glides need frames to
 * be run.
 */
using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class CameraTests
{
    [Theory]
    [InlineData(MapViewCameraZoomLevel.X1View3D)]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape)]
    public void A_place_is_brought_into_the_middle_of_the_picture(MapViewCameraZoomLevel level)
    {
        var view = new CameraFixture(level);
        view.Camera.MoveTo(new Vector3(5, 0, -3));

        Assert.Equal(0, Vector3.Distance(new Vector3(5, 0, -3), view.Middle), 0.001f);
        Assert.True(view.Camera.PointVisible(new Vector3(5, 0, -3), 300));
    }

    [Fact]
    public void A_peak_at_the_lower_edge_of_a_slanted_picture_stands_on_visible_ground()
    {
        var eye = new CameraFixture(MapViewCameraZoomLevel.X1View3D).Eye;
        var sight = eye.DirectionThrough(0.5f, 0.01f);
        // Follows the sight line down to height 1.5. An eye at 7.5 whose sight drops 0.6 a unit
        // gets there after (1.5 - 7.5) / -0.6 = 10 units.
        var peak = eye.Position + sight * ((1.5f - eye.Position.Y) / sight.Y);

        // The sight line would reach the ground further on, so the foot of the peak lies below the
        // picture's edge. Only an area widened for heights up to 1.5 contains it.
        Assert.False(eye.VisibleGround(highest: 0).Contains(peak));
        Assert.True(eye.VisibleGround(highest: 1.5f).Contains(peak));
    }

    [Fact]
    public void The_picture_stops_near_the_edge_of_the_map()
    {
        var view = new CameraFixture();
        // Far beyond the map on both axes, so the result shows the camera's limits and not the
        // wish.
        view.Camera.MoveTo(new Vector3(1000, 0, 1000));

        var corner = view.Camera.GetWorldPointAtScreenViewport(1, 1);
        Assert.Equal(40.96f, corner.X, 0.01f);
        Assert.Equal(26.6f, corner.Z, 0.01f); // the map's north edge, and one unit beyond
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X1View3D)]
    [InlineData(MapViewCameraZoomLevel.X2View3D)]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape)]
    [InlineData(MapViewCameraZoomLevel.X4View2DPolitical)]
    [InlineData(MapViewCameraZoomLevel.X5View2DDiplomatic)]
    public void The_south_of_the_map_can_be_moved_above_the_unit_bar(MapViewCameraZoomLevel level)
    {
        // The bar fills the lowest 124 of 720 pixels, so its top is at 596. Screen Y grows
        // downwards, and the south edge has to end between 298 and 596.
        const float BarTop = 720 - 124, SouthEdge = -25.6f;
        var view = new CameraFixture(level);
        // Further than the screen is high, so the drag ends at the camera's limit.
        view.Camera.Drag(new Vector2(0, 1000));

        var edge = view.Eye.ToScreen(view.Eye.Position with { Y = 0, Z = SouthEdge });
        Assert.InRange(edge.Y, BarTop / 2, BarTop);
    }

    [Fact]
    public void A_larger_window_does_not_show_what_lies_beyond_the_map()
    {
        var view = new CameraFixture();
        view.Camera.MoveTo(new Vector3(-1000, 0, 0));
        // The wider picture would reach past the west edge. No frame runs before the check, so the
        // limit has to hold at once.
        view.Screen.Resize(2560, 720);

        Assert.Equal(-40.96f, view.Camera.GetWorldPointAtScreenViewport(0, 0.5f).X, 0.01f);
    }

    [Fact]
    public void A_smooth_move_calls_back_on_arrival_and_not_when_it_is_interrupted()
    {
        var view = new CameraFixture();
        var arrivals = new List<string>();
        var first = view.Camera.MoveTo(new Vector3(3, 0, 0), 0.5f, 0.25f);
        first.InvokeWhenDestinationPositionAchieved(() => arrivals.Add("first"));
        // 20 frames are a third of a second: past the delay of 0.25 but before the arrival at
        // 0.75, so the move is interrupted on its way.
        view.Frames.Run(20);
        first.InterruptMove();
        view.Camera.MoveTo(new Vector3(-3, 0, 0), 0.5f, 0).InvokeWhenDestinationPositionAchieved(() => arrivals.Add("second"));
        view.Frames.Run(60);

        Assert.Equal(["second"], arrivals);
        Assert.Equal(-3, view.Middle.X, 0.001f);
    }

    [Fact]
    public void A_glide_is_as_long_on_every_screen()
    {
        var ways = new[] { 1 / 30f, 1 / 60f, 1 / 144f }.Select(Glide).ToArray();

        // The glide at 60 frames a second is the measure, and the others may differ by five
        // percent. With a negative way the bounds would be reversed and fail, so the glide must
        // also go east.
        Assert.All(ways, way => Assert.InRange(way, 0.95f * ways[1], 1.05f * ways[1]));
    }

    private static float Glide(float frame)
    {
        var view = new CameraFixture();
        var hasEnded = false;
        view.Frames.Run(1, frame);
        view.Camera.AutoScroll(new Vector2(-12, 0), () => hasEnded = true);
        // About three seconds whatever the frame length, near 180 frames at 1/60. The glide must
        // have ended by then, or its way would be cut short.
        view.Frames.Run((int)(3 / frame), frame);
        Assert.True(hasEnded);
        return view.Middle.X;
    }
}
