using System.Numerics;

namespace MapRoom.Hud;

/// <summary>Shown in place of a dismissed description.</summary>
public sealed class TutorialHelpButton : PlateView<TutorialHelpButton>
{
    public void Align(ScreenAnchor alignment, Vector2 offset) => Root.AlignTo(alignment, offset);

    public void Show() => SetActive(true);

    public void Hide() => SetActive(false);
}
