using System.Drawing;
using System.Numerics;
using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

internal static class ScreenAnchors
{
    private const int Columns = 3;
    private static readonly HorizontalAlignment[] Horizontal =
        [HorizontalAlignment.Left, HorizontalAlignment.Center, HorizontalAlignment.Right];
    private static readonly VerticalAlignment[] Vertical = [VerticalAlignment.Top, VerticalAlignment.Center, VerticalAlignment.Bottom];

    /// <summary>Puts that point of the control on the same point of its parent, plus the offset.</summary>
    public static void AlignTo(this Widget control, ScreenAnchor anchor, Vector2 offset)
    {
        var (row, column) = Math.DivRem((int)anchor, Columns);
        control.HorizontalAlignment = Horizontal[column];
        control.VerticalAlignment = Vertical[row];
        control.Left = ToPixels(offset.X);
        control.Top = -ToPixels(offset.Y);
    }

    public static Point PointOf(this ScreenAnchor anchor, Rectangle area)
    {
        var (row, column) = Math.DivRem((int)anchor, Columns);
        return new Point(area.Left + area.Width * column / 2, area.Top + area.Height * row / 2);
    }

    public static int ToPixels(float length) => Skin.Current.Lengths.Of((int)length);
}
