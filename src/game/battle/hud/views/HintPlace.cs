using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

internal static class HintPlace
{
    /// <summary>Lets a hint begin where the control begins that it explains.</summary>
    public static void AlignWith(this Widget hint, Widget explained) =>
        hint.Left = ControlPath.BoundsOf(explained).X - ControlPath.BoundsOf(hint.Parent).X;
}
