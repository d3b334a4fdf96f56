/*
 * Checks that labels take the first free place in a list and get null when none is left.
 */
using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class LabelRoomTests
{
    [Fact]
    public void Labels_step_aside_for_markers_and_for_each_other_until_no_place_is_left()
    {
        var room = new LabelRoom();
        var half = new Vector2(30, 6);
        Vector2[] places = [new(0, 20), new(0, 31), new(40, 31), new(60, 31)];
        room.Take(Vector2.Zero, new Vector2(40, 21));

        // The marker blocks heights below 21 + 6 = 27, so the first label goes to (0, 31). That
        // blocks (40, 31), but (60, 31) just touches it at 30 + 30 and is free.
        Assert.Equal([places[1], places[3], null], Enumerable.Range(0, 3).Select(_ => room.TakeFirst(half, places)));
    }
}
