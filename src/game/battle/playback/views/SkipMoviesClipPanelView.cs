using MapRoom.Hud;
using Myra.Graphics2D.UI;

namespace MapRoom.Playback;

/// <summary>Covers the screen and the rest of the HUD while clips play.</summary>
public sealed class SkipMoviesClipPanelView : BattleHudItem
{
    private TextLabel skipAnimationsLabel = null!;
    private Widget skipAnimationPanel = null!;
    private InputService _input = null!;
    private bool _wasPressed;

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

    /// <summary>Players skip with several clicks, and the rest of them must not give orders or end the turn.</summary>
    public void Hide()
    {
        if (_wasPressed)
            _input.DropLateSecondPress();
        _wasPressed = false;
        Root.BringToBack();
        SetActive(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var plate = (Plate)Root;
        plate.PressedChanged += (_, _) => _wasPressed |= skipAnimationPanel.Visible;
        plate.Click += (_, _) => Click();
    }

    private void Click()
    {
        if (skipAnimationPanel.Visible)
            OnClicked?.Invoke();
    }
}
