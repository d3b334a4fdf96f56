using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Shows a part of what is too long. Under a locked group the wheel and the bar do nothing.</summary>
public sealed class ScrollArea : ScrollViewer
{
    private const int WheelStep = 60;

    protected override bool AcceptsMouseWheel => base.AcceptsMouseWheel && DisplayGroup.AllowsInput(this);

    public void ScrollToTop() => ResetScroll();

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
}
