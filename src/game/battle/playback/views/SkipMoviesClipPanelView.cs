using MapRoom.Hud;
using Myra.Graphics2D.UI;

namespace MapRoom.Playback;

/// <summary>Covers the screen and the rest of the HUD while clips play.</summary>
public sealed class SkipMoviesClipPanelView : BattleHudItem
{
    private TextLabel skipAnimationsLabel = null!;
    private Widget skipAnimationPanel = null!;
    private InputService _input = null!;

    public event Action? OnClicked;

    public bool visible => Root.Visible;

    [Inject]
    public void Construct(InputService input) => _input = input;

    /// <summary>The playback alone shows and hides it.</summary>
    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    public void Show(bool allowSkipAnimations, string skipAnimationsLabelLocalizationId)
    {
        skipAnimationsLabel.Term = skipAnimationsLabelLocalizationId;
        skipAnimationPanel.Visible = allowSkipAnimations;
        Root.BringToFront();
        SetActive(true);
    }

    /// <summary>
    /// Players skip with several clicks, and a short replay ends before the first of them. None may give an order or end the turn.
    /// </summary>
    public void Hide()
    {
        if (skipAnimationPanel.Visible)
            _input.WaitUntilSeen(InputService.SecondsToStop);
        Root.BringToBack();
        SetActive(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => Click();
    }

    private void Click()
    {
        if (skipAnimationPanel.Visible)
            OnClicked?.Invoke();
    }
}
