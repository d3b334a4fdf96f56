using Microsoft.Xna.Framework;

namespace MapRoom.Framework;

/// <summary>Two buttons in place of a scroll bar. Each is shown only while more follows in its direction.</summary>
public sealed class ScrollButtons
{
    /// <summary>In pixels at 100 %.</summary>
    private const int Step = 250;
    private const float Seconds = 0.25f;

    private readonly ScrollArea _scroll;
    private readonly Plate _up, _down;
    private readonly Func<Tween, Tween> _startTween;
    private Tween? _scrolling;

    public ScrollButtons(ScrollArea scroll, Plate up, Plate down, Func<Tween, Tween> startTween)
    {
        (_scroll, _up, _down, _startTween) = (scroll, up, down, startTween);
        up.Click += (_, _) => Scroll(direction: -1);
        down.Click += (_, _) => Scroll(direction: 1);
    }

    /// <summary>Call it every frame: the scroll area reports neither the wheel nor a list that has grown.</summary>
    public void Update()
    {
        _up.Visible = _scroll.ScrollPosition.Y > 0;
        _down.Visible = _scroll.ScrollPosition.Y < _scroll.ScrollMaximum.Y;
    }

    public void ScrollToTop()
    {
        _scrolling?.Kill();
        _scroll.ScrollToTop();
    }

    private void Scroll(int direction)
    {
        var target = Math.Clamp(_scroll.ScrollPosition.Y + direction * Skin.Current.Lengths.Of(Step), 0, _scroll.ScrollMaximum.Y);
        _scrolling?.Kill();
        _scrolling = _startTween(ValueTween.Of(() => _scroll.ScrollPosition.Y, ScrollTo, (float)target, Seconds));
    }

    private void ScrollTo(float position) => _scroll.ScrollPosition = new Point(0, (int)MathF.Round(position));
}
