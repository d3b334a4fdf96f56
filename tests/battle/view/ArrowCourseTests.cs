/*
 * Checks the course an arrow takes between two province markers: its arch, its length and whether
 * it is cramped. The arch is tested with a relief of 1, the lengths with a relief of 0 and a pixel
 * of 1.
 */
using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class ArrowCourseTests
{
    [Theory]
    [InlineData(0.6f)]
    [InlineData(2)]
    [InlineData(9)]
    public void A_near_arrow_lands_on_its_target_with_a_flat_head(float distance)
    {
        var course = ArrowCourse.Of(Arrow(distance, 0), relief: 1, pixel: 0.01f);
        // The head begins Head times Width before the end. Equal slopes at its neck and its tip
        // mean that it does not bend.
        var neck = course.GetArch(course.Length - ArrowCourse.Head * course.Width);
        var tip = course.GetArch(course.Length);

        Assert.Equal(0, course.GetArch(0).Height, 0.001f);
        Assert.Equal(0, tip.Height, 0.001f);
        Assert.Equal(neck.Slope, tip.Slope, 0.001f);
    }

    [Fact]
    public void A_flat_arrow_runs_from_marker_to_marker_so_it_is_longer_between_their_long_sides()
    {
        // Eastward the markers take 200 - 104 = 96 of the way, northward only 200 - 150 = 50.
        Assert.Equal(104, ArrowCourse.Of(Arrow(200, 0), relief: 0, pixel: 1).Length, 0.1f);
        Assert.Equal(150, ArrowCourse.Of(Arrow(0, 200), relief: 0, pixel: 1).Length, 0.1f);
    }

    [Theory]
    [InlineData(200, false)]
    [InlineData(110, true)]
    public void Only_an_arrow_between_close_markers_has_no_room_beside_them(float distance, bool isCramped) =>
        Assert.Equal(isCramped, ArrowCourse.Of(Arrow(distance, 0), relief: 0, pixel: 1).IsCramped);

    private static CommandArrow Arrow(float east, float north) =>
        new(1, 2, BattleCommandType.Attack, Vector3.Zero, new Vector3(east, 0, north), shownTime: 0);
}
