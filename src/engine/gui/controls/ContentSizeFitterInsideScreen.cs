using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A hint or a card whose text may push it beyond the left or right edge of the screen: it moves back in.</summary>
public sealed class ContentSizeFitterInsideScreen : Panel
{
    private int? _home;

    /// <summary>It starts from its own place each time, not from where it was moved to.</summary>
    public bool IsStaticObject { get; set; } = true;

    protected override void InternalArrange()
    {
        base.InternalArrange();
        _home ??= Left;
        if (IsStaticObject)
            Left = _home.Value;
        var corner = ToGlobal(Point.Zero).X;
        Left += Move(corner, Bounds.Width, ScreenWidth());
    }

    /// <summary>How far something moves to lie inside the screen; its left edge counts more than its right one.</summary>
    public static int Move(int left, int width, int screenWidth)
    {
        if (left < 0)
            return -left;
        return Math.Min(0, Math.Max(-left, screenWidth - left - width));
    }

    private int ScreenWidth()
    {
        Widget root = this;
        while (root.Parent != null)
            root = root.Parent;
        return root.Bounds.Width;
    }
}
