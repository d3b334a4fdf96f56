using System.Drawing;

namespace MapRoom.Commands;

/// <summary>Where a plate can lie close to some troops and hide neither them nor their target.</summary>
internal static class PlaceBesideTroops
{
    /// <summary>
    /// Below them, or above them if the target or the edge of the screen is in the way; if need be aside, but always touching them: the
    /// player should not have to look for it.
    /// </summary>
    public static Point Find(Size plate, Rectangle troops, Rectangle target, Rectangle screen)
    {
        int[] columns = [troops.Left + (troops.Width - plate.Width) / 2, troops.Right - plate.Width, troops.Left];
        int[] rows = [troops.Bottom, troops.Top - plate.Height];
        return columns.SelectMany(left => rows.Select(top => MoveInto(screen, new Rectangle(new Point(left, top), plate))))
            .MinBy(place => Overlap(place, troops) + Overlap(place, target))
            .Location;
    }

    private static Rectangle MoveInto(Rectangle screen, Rectangle place) => place with
    {
        X = Math.Max(screen.Left, Math.Min(place.X, screen.Right - place.Width)),
        Y = Math.Max(screen.Top, Math.Min(place.Y, screen.Bottom - place.Height)),
    };

    private static int Overlap(Rectangle one, Rectangle other)
    {
        var common = Rectangle.Intersect(one, other);
        return common.Width * common.Height;
    }
}
