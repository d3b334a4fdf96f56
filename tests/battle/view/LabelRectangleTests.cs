/*
 * Checks the search for the largest upright or slanted rectangle that fits a name into a region.
 * The search works from the corners of the outline, so Square cuts each side into pieces to offer
 * it enough of them. Angles are in degrees, and a result equal to default means that no place was
 * found.
 */
using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class LabelRectangleTests
{
    private readonly LabelRectangleSearch _search = new();

    /// <summary>
    /// Five pieces put a corner every 2 units. Centre 6 and size 8 span 2 to 10 on both axes: one
    /// step in from the lower left, and up to the upper right.
    /// </summary>
    [Fact]
    public void A_square_gives_its_inner_rectangle()
    {
        // Corners on the lower and left sides count as outside.
        Assert.Equal(new LabelRectangle(new Vector2(6, 6), new Vector2(8, 8), 0), _search.Find(Square(10, 5), [], 0));
    }

    [Fact]
    public void Regions_without_inner_corners_give_nothing()
    {
        // Four corners, or three, give no line through the inside, and the answer is an empty
        // rectangle, not an exception.
        Assert.Equal(default, _search.Find([new(0, 0), new(10, 0), new(10, 10), new(0, 10)], [], 0));
        Assert.Equal(default, _search.Find([new(0, 0), new(10, 0), new(5, 8)], [], -45));
    }

    [Fact]
    public void A_name_keeps_clear_of_holes()
    {
        Vector2[] hole = [new(4.5f, 4.5f), new(6.5f, 4.5f), new(6.5f, 6.5f), new(4.5f, 6.5f)];
        var found = _search.Find(Square(10, 10), [hole], 0);

        // The area shows that the room around the hole is really used; an empty result would avoid
        // the hole too.
        Assert.True(found.area > 10);
        Assert.False(Covers(found, new Vector2(5.5f, 5.5f)));
    }

    [Fact]
    public void Level_names_are_wide_and_slanted_land_is_found_at_its_own_angle()
    {
        // The land is 3 wide and 10 high, yet a name at angle 0 must not be higher than wide.
        var tall = Square(10, 8).Select(point => point with { X = point.X * 0.3f }).ToArray();
        Assert.True(_search.Find(tall, [], 0) is var level && level.size.X >= level.size.Y);

        // A strip of 10 by 2 turned by 45 degrees. The search takes the opposite sign, -45, and
        // must find over three times the area it finds at angle 0.
        var slanted = Square(10, 8)
            .Select(point => Vector2.Transform(point with { Y = point.Y * 0.2f }, Matrix3x2.CreateRotation(MathF.PI / 4))).ToArray();
        Assert.True(_search.Find(slanted, [], -45).area > 3 * _search.Find(slanted, [], 0).area);
    }

    /// <summary>With its lower left corner at the origin and so many pieces a side.</summary>
    private static Vector2[] Square(float size, int pieces)
    {
        // A side leaves out its last corner, since the next side begins with it; so no point comes
        // twice and the ring has four times `pieces` points.
        var steps = Enumerable.Range(0, pieces).Select(i => size * i / pieces).ToArray();
        return
        [
            .. steps.Select(way => new Vector2(way, 0)), .. steps.Select(way => new Vector2(size, way)),
            .. steps.Select(way => new Vector2(size - way, size)), .. steps.Select(way => new Vector2(0, size - way)),
        ];
    }

    /// <summary>
    /// Ignores the angle, so it is right only for level rectangles. A point on the edge is not
    /// covered.
    /// </summary>
    private static bool Covers(LabelRectangle rectangle, Vector2 point) =>
        MathF.Abs(point.X - rectangle.center.X) < rectangle.size.X / 2 && MathF.Abs(point.Y - rectangle.center.Y) < rectangle.size.Y / 2;
}
