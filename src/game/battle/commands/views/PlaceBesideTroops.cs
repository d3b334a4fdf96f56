using System.Drawing;

namespace MapRoom.Commands;

/// <summary>Where a plate can lie close to some troops and hide neither them nor their target.</summary>
internal static class PlaceBesideTroops
{
    public static Point Find(Size plate, Rectangle troops, Rectangle target, Rectangle screen) =>
        ((Rectangle[])[troops, Rectangle.Union(troops, target)])
            .SelectMany(area => PlacesAround(area, plate, troops))
            .Select(place => MoveInto(screen, place))
            .MinBy(place => Overlap(place, troops) + Overlap(place, target))
            .Location;

    /// <summary>The best first. Beside the area, a plate is level with the troops.</summary>
    private static Rectangle[] PlacesAround(Rectangle area, Size plate, Rectangle troops)
    {
        var left = troops.Left + (troops.Width - plate.Width) / 2;
        var top = troops.Top + (troops.Height - plate.Height) / 2;
        return
        [
            new(new Point(left, area.Bottom), plate),
            new(new Point(left, area.Top - plate.Height), plate),
            new(new Point(area.Right, top), plate),
            new(new Point(area.Left - plate.Width, top), plate),
        ];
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
