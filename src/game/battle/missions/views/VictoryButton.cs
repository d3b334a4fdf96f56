using MapRoom.Hud;
using Myra.Graphics2D.UI;

namespace MapRoom.Missions;

/// <summary>Stays over the map once the battle is won, and leads back to the victory window.</summary>
public sealed class VictoryButton : BattleHudItem, IVictoryButton
{
    private const float FadeSeconds = 0.5f;
    private Plate button = null!;
    private Widget icon = null!;

    public event Action? OnShowVictoryWidget;

    public bool isShown { get; private set; }

    public void Show()
    {
        isShown = true;
        SetActive(true);
        StartTween(new Endless(() => new Sequence(Fade(0), Fade(1))));
    }

    public void Hide()
    {
        isShown = false;
        SetActive(false);
    }

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        button.Click += (_, _) => VictoryButtonClicked();
    }

    private void VictoryButtonClicked() => OnShowVictoryWidget?.Invoke();

    private Tween Fade(float opacity) => ValueTween.Of(() => icon.Opacity, value => icon.Opacity = value, opacity, FadeSeconds);
}
