using System.Drawing;
using Myra.Graphics2D.UI;
using static MapRoom.Hud.ScreenAnchors;

namespace MapRoom.Hud;

/// <summary>Two pulsing frames and a pointer. They follow their controls, and are left out while those are not shown.</summary>
public sealed class TutorialHighlightCanvas : TutorialCanvas, ILateUpdatable
{
    private const float FaintOpacity = 0.2f, FadeSeconds = 0.25f;

    private Widget rectangleHighlight = null!, circleHighlight = null!, pointer = null!;
    private readonly Dictionary<Widget, (GuiElementHighlightSettings Settings, Func<Rectangle?> FindElement, Tween Pulse)> _frames = [];

    public void Highlight(GuiElementHighlightSettings settings, Func<Rectangle?> findElement)
    {
        var frame = settings.shape == TutorialGuiElementHighlightShape.Square ? rectangleHighlight : circleHighlight;
        _frames.GetValueOrDefault(frame).Pulse?.Kill();
        frame.Opacity = 1;
        _frames[frame] = (settings, findElement, StartTween(new Endless(() => new Sequence(Fade(frame, FaintOpacity),
            Fade(frame, opacity: 1)))));
    }

    public void HideAll()
    {
        foreach (var frame in _frames.Values)
            frame.Pulse.Kill();
        _frames.Clear();
        rectangleHighlight.Visible = circleHighlight.Visible = pointer.Visible = false;
    }

    public void LateUpdate(float seconds)
    {
        var isPointing = false;
        foreach (var (frame, (settings, findElement, _)) in _frames)
        {
            var element = findElement();
            frame.Visible = element != null;
            if (element == null)
                continue;
            PlaceFrame(frame, element.Value, settings);
            if (settings.showPointer)
                PlacePointer(element.Value, settings);
            isPointing |= settings.showPointer;
        }
        pointer.Visible = isPointing;
    }

    private static void PlaceFrame(Widget frame, Rectangle element, GuiElementHighlightSettings settings)
    {
        frame.Left = element.Left + ToPixels(settings.left);
        frame.Top = element.Top - ToPixels(settings.top);
        frame.Width = element.Right + ToPixels(settings.right) - frame.Left;
        frame.Height = element.Bottom - ToPixels(settings.bottom) - frame.Top;
    }

    private void PlacePointer(Rectangle element, GuiElementHighlightSettings settings)
    {
        var anchor = settings.pointerAnchor.PointOf(element);
        pointer.Left = anchor.X + ToPixels(settings.pointerOffsetX) - pointer.Width.GetValueOrDefault() / 2;
        pointer.Top = anchor.Y - ToPixels(settings.pointerOffsetY) - pointer.Height.GetValueOrDefault() / 2;
        pointer.Rotation = -settings.pointerRotation;
    }

    private static Tween Fade(Widget frame, float opacity) =>
        ValueTween.Of(() => frame.Opacity, value => frame.Opacity = value, opacity, FadeSeconds);
}
