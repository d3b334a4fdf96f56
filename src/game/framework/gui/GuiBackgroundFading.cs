using Myra.Graphics2D.Brushes;
using Microsoft.Xna.Framework;

namespace MapRoom.Framework;

public delegate void GuiBackgroundFadingTouchedDelegate();

/// <summary>The layer behind the top window: it dims what is older and catches its clicks.</summary>
public sealed class GuiBackgroundFading : View
{
    private const float Seconds = 0.16f;
    private float fadingAmount = 0.5f;
    private Tween? _motion;
    private float _shown;

    public event GuiBackgroundFadingTouchedDelegate? OnTouched;

    /// <summary>The mouse button went down here; whether that becomes a click is still open.</summary>
    public event Action? OnPressed;

    public void ShowBehind(GuiWidget widget)
    {
        var windows = ((Myra.Graphics2D.UI.Container)widget.layer.Parent).Widgets;
        Root.RemoveFromParent();
        windows.Insert(windows.IndexOf(widget.layer), Root);
        Root.Visible = true;
        Dim(widget.requireBackgroundFade ? fadingAmount : 0);
    }

    public void Hide()
    {
        Root.Visible = false;
        _motion?.Kill();
        Show(0);
    }

    protected override void OnCreated()
    {
        var plate = (Plate)Root;
        plate.Click += (_, _) => OnTouched?.Invoke();
        plate.PressedChanged += (_, _) =>
        {
            if (plate.IsPressed)
                OnPressed?.Invoke();
        };
    }

    private void Dim(float amount)
    {
        _motion?.Kill();
        _motion = StartTween(ValueTween.Of(() => _shown, Show, amount, Seconds));
    }

    private void Show(float amount)
    {
        _shown = amount;
        Root.Background = new SolidBrush(Color.Black * amount);
    }
}
