using System.Numerics;

namespace MapRoom.Hud;

public sealed class TutorialPopup : View
{
    private TextLabel message = null!, continueHint = null!;

    public void ShowWith(string messageLocalizationId, ScreenAnchor alignment, Vector2 offset)
    {
        message.Term = messageLocalizationId;
        Root.AlignTo(alignment, offset);
        SetActive(true);
    }

    public void ShowContinueHint(bool show) => continueHint.Visible = show;

    public void Close() => SetActive(false);
}
