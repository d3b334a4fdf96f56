using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>A hint that hides itself after two seconds.</summary>
public sealed class PassingHint(Widget hint, Func<IEnumerator, Routine> startRoutine)
{
    private const float ShownSeconds = 2;

    private Routine? _hiding;

    public bool isShown => hint.Visible;

    public void Show()
    {
        _hiding?.Stop();
        hint.Visible = true;
        _hiding = startRoutine(HideLater());
    }

    public void Hide()
    {
        _hiding?.Stop();
        hint.Visible = false;
    }

    private IEnumerator HideLater()
    {
        yield return new Seconds(ShownSeconds);
        hint.Visible = false;
    }
}
