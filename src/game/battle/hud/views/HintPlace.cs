using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

internal static class HintPlace
{
    /// <summary>Left-aligns a hint with the control that it explains.</summary>
    public static void AlignWith(this Widget hint, Widget explained) =>
        hint.Left = ControlPath.BoundsOf(explained).X - ControlPath.BoundsOf(hint.Parent).X;

    /// <summary>Centres a visible hint over the control. The hint must be aligned to its parent's upper left corner.</summary>
    public static void PlaceAbove(this Widget hint, Widget explained)
    {
        var place = ControlPath.BoundsOf(explained);
        var origin = ControlPath.BoundsOf(hint.Parent);
        var size = hint.Measure(new Point(origin.Width, origin.Height));
        hint.Left = place.X - origin.X + (place.Width - size.X) / 2;
        hint.Top = place.Y - origin.Y - size.Y;
    }
}
