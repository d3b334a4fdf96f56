using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

/// <summary>A button that unfolds others. A single one is shown in its place: there would be nothing to choose.</summary>
public sealed class HudButtonsToggleGroup : BattleHudItem
{
    private const int OpenButton = -1;
    private const int GoalsButton = 2;

    private Plate openButton = null!, goalsButton = null!;
    private Widget toggle = null!;
    private Column buttonsGroup = null!;
    private bool _buttonsOpened;

    public event Action<int>? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
        var isUser = activePlayerController == PlayerControllerType.Manual;
        if (!isUser && _buttonsOpened)
            OpenGroupButtonClicked();
        SetActive(isUser);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        openButton.Click += (_, _) => OpenGroupButtonClicked();
        goalsButton.Click += (_, _) => OnClicked?.Invoke(GoalsButton);
        if (buttonsGroup.Widgets.Count == 1)
            (openButton.Visible, buttonsGroup.Visible) = (false, true);
    }

    private void OpenGroupButtonClicked()
    {
        OnClicked?.Invoke(OpenButton);
        _buttonsOpened = !_buttonsOpened;
        toggle.Visible = buttonsGroup.Visible = _buttonsOpened;
        Root.Background = _buttonsOpened ? Skin.Current.Frame("panel_hud") : null;
    }
}
