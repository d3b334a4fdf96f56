using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Tests.Kit;

/// <summary>Finds texts that have less room than they need. What lies inside a scrolled area may be longer than the screen.</summary>
public static class CutTexts
{
    public static IEnumerable<string> In(Widget widget)
    {
        if (widget is { Visible: false } or Panel { ClipToBounds: true })
            yield break;
        if (widget is TextLabel { Text: not "" } label && IsCut(label))
            yield return $"«{label.Text}» ({label.Id ?? label.Term}) needs {Needed(label)} and has {label.Bounds.Size}";
        foreach (var child in widget.GetChildren())
            foreach (var cut in In(child))
                yield return cut;
    }

    private static bool IsCut(TextLabel label)
    {
        var needed = Needed(label);
        var has = label.Bounds.Size;
        return needed.X > has.X || needed.Y > has.Y || Sticks(label);
    }

    /// <summary>Whether it reaches beyond what it stands on, to the right or below.</summary>
    private static bool Sticks(TextLabel label)
    {
        var parent = label.Parent;
        var end = label.ToGlobal(label.Bounds.Size);
        var limit = parent.ToGlobal(parent.Bounds.Size);
        return end.X > limit.X + 1 || end.Y > limit.Y + 1;
    }

    private static Point Needed(TextLabel label) =>
        label.Measure(new Point(label.Wrap ? label.Bounds.Width : int.MaxValue / 2, int.MaxValue / 2));
}
