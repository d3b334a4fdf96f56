using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Shows a part of what is too long. Under a locked group the wheel and the bar do nothing.</summary>
public sealed class ScrollArea : ScrollViewer
{
    private const int WheelStep = 60;

    /// <summary>Enough of the next row stays in view to tell that the list goes on.</summary>
    private const int RevealMargin = 24;

    protected override bool AcceptsMouseWheel => base.AcceptsMouseWheel && DisplayGroup.AllowsInput(this);

    public void ScrollToTop() => ResetScroll();

    /// <summary>Scrolls no further than it takes to show a control of the content.</summary>
    public void Reveal(Widget control)
    {
        var view = ControlPath.BoundsOf(this);
        var wanted = ControlPath.BoundsOf(control);
        var margin = Skin.Current.Lengths.Of(RevealMargin);
        wanted.Inflate(margin, margin);
        var position = ScrollPosition;
        position.X = Math.Clamp(position.X + Overhang(wanted.Left - view.Left, wanted.Right - view.Right), 0, ScrollMaximum.X);
        position.Y = Math.Clamp(position.Y + Overhang(wanted.Top - view.Top, wanted.Bottom - view.Bottom), 0, ScrollMaximum.Y);
        ScrollPosition = position;
    }

    public override void OnTouchDown()
    {
        if (DisplayGroup.AllowsInput(this))
            base.OnTouchDown();
    }

    public override void OnMouseWheel(float delta)
    {
        var position = ScrollPosition;
        position.Y = Math.Clamp(position.Y - Math.Sign(delta) * Skin.Current.Lengths.Of(WheelStep), 0, ScrollMaximum.Y);
        ScrollPosition = position;
    }

    /// <summary>Of what is larger than the view, the start is shown.</summary>
    private static int Overhang(int atStart, int atEnd) => Math.Min(atStart, Math.Max(0, atEnd));
}
