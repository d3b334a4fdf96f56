using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Finds texts that have less room than they need, and texts printed over each other. What lies inside a scrolled area may be longer
/// than the screen.
/// </summary>
public static class CutTexts
{
    /// <summary>Lines have some air above and below their letters.</summary>
    private const int Air = 2;

    public static IEnumerable<string> In(Widget widget) => FindCut(widget).Concat(FindOverlaps(widget));

    private static IEnumerable<string> FindCut(Widget widget)
    {
        if (widget is { Visible: false } or Panel { ClipToBounds: true })
            yield break;
        if (widget is TextLabel { Text: not "" } label && IsCut(label))
            yield return $"«{label.Text}» ({label.Id ?? label.Term}) needs {Needed(label)} and has {label.Bounds.Size}";
        foreach (var child in widget.GetChildren())
            foreach (var cut in FindCut(child))
                yield return cut;
    }

    private static IEnumerable<string> FindOverlaps(Widget widget)
    {
        var labels = PrintedIn(widget, new Rectangle(widget.ToGlobal(Point.Zero), widget.Bounds.Size)).ToArray();
        foreach (var (i, (upper, place)) in labels.Index())
            foreach (var (lower, other) in labels[..i])
                if (place.Intersects(other) && !IsOnOwnGround(upper, lower))
                    yield return $"«{upper.Text}» ({upper.Id ?? upper.Term}) is printed over «{lower.Text}» ({lower.Id ?? lower.Term})";
    }

    /// <summary>The labels in the order in which they are drawn, with the part of the screen that their letters cover.</summary>
    private static IEnumerable<(TextLabel Label, Rectangle Place)> PrintedIn(Widget widget, Rectangle view)
    {
        if (!widget.Visible)
            return [];
        if (widget is ScrollArea or Panel { ClipToBounds: true })
            view = Rectangle.Intersect(view, new Rectangle(widget.ToGlobal(Point.Zero), widget.Bounds.Size));
        if (widget is not TextLabel { Text: not "" } label)
            return widget.GetChildren().SelectMany(child => PrintedIn(child, view));
        var place = new Rectangle(label.ToGlobal(Point.Zero), Needed(label));
        place.Inflate(-Air, -Air);
        place = Rectangle.Intersect(place, view);
        return place.IsEmpty ? [] : [(label, place)];
    }

    /// <summary>Whether the upper one stands on a plate or window of its own that hides the lower one.</summary>
    private static bool IsOnOwnGround(Widget upper, Widget lower)
    {
        var around = new HashSet<Widget>();
        for (var parent = lower.Parent; parent != null; parent = parent.Parent)
            around.Add(parent);
        for (var parent = upper; parent != null && !around.Contains(parent); parent = parent.Parent)
            if (parent.Background != null)
                return true;
        return false;
    }

    private static bool IsCut(TextLabel label)
    {
        var needed = Needed(label);
        var has = label.Bounds.Size;
        return needed.X > has.X || needed.Y > has.Y || Sticks(label) || OutgrowsMaximum(label);
    }

    /// <summary>A measured size never exceeds the maximum, but a line that does not wrap is drawn on beyond it.</summary>
    private static bool OutgrowsMaximum(TextLabel label) =>
        label is { Wrap: false, MaxWidth: { } width } && label.Font.MeasureString(label.Text).X > width;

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
