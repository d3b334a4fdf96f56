/*
 * Measures real text to check that a near marker has room for its flag, its number and its level
 * in Roman digits without overlap.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class MarkerStyleTests
{
    [Theory]
    [InlineData("12", "")]
    [InlineData("12", "III")]
    [InlineData("12", "VI")]
    public void Flag_number_and_level_of_a_near_marker_lie_side_by_side(string count, string level)
    {
        var font = new ContentFolder(Folders.Content).Get("fonts/PTN77F", ".ttf");
        using var letters = new Letters(File.ReadAllBytes(font), textureSize: 256);
        var style = MarkerStyle.Of(MapLook.Near, showsLevel: level != "");
        // A marker without a level keeps no room for it, so the number may reach to the right
        // edge.
        var room = level == "" ? 0 : MarkerStyle.LevelRoom;

        var half = letters.OfSize(style.CountFont).MeasureString(count).X / 2;

        // CountMiddle is the centre of the number. Its left end must stay a pixel clear of the
        // flag, and its right end must stop before the level's room.
        Assert.InRange(style.CountMiddle - half, style.Flag.X + style.FlagSize.X + 1, style.Size.X);
        Assert.InRange(style.CountMiddle + half, 0, style.Size.X - room);
        Assert.InRange(letters.OfSize(MarkerStyle.LevelFont).MeasureString(level).X, 0, room);
    }
}
