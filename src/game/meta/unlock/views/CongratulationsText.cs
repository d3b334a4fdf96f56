namespace MapRoom.Meta;

/// <summary>A text that rises and fades after something was unlocked.</summary>
public sealed class CongratulationsText : View
{
    private const float Delay = 1, Seconds = 2;
    private const int Rise = 70;
    private string localizeParameter = "";
    private TextLabel congratText = null!;
    private Tween? _sequence;

    public void ShowCongratulationsText(string nameValue)
    {
        _sequence?.Kill();
        congratText.SetParameter(localizeParameter, nameValue);
        Move(0);
        SetActive(true);
        var progress = 0f;
        _sequence = StartTween(new Sequence(new Pause(Delay), ValueTween.Of(() => progress, Move, 1, Seconds)))
            .Then(() => SetActive(false));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Root.Visible = false;
    }

    private void Move(float progress)
    {
        Root.Opacity = 1 - progress;
        Root.Top = -Skin.Current.Lengths.Of((int)(Rise * progress));
    }
}
