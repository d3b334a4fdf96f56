using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

/// <summary>A button that unfolds others.</summary>
public sealed class HudButtonsToggleGroup : BattleHudItem
{
    public const int DiplomacyButton = 0;
    public const int StatisticsButton = 1;
    public const int GoalsButton = 2;

    private const int OpenButton = -1;

    private Plate openButton = null!, diplomacyButton = null!, statisticsButton = null!, goalsButton = null!;
    private Picture openIcon = null!;
    private Widget toggle = null!, rootNotificationMarker = null!, goalsNotificationMarker = null!;
    private Column buttonsGroup = null!;
    private bool _buttonsOpened;
    private string? _contents;

    public event Action<int>? OnClicked;

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
        var isUser = activePlayerController == PlayerControllerType.Manual;
        if (!isUser && _buttonsOpened)
            OpenGroupButtonClicked();
        SetActive(isUser);
    }

    /// <summary>Marks the goals' button, or the group while it is closed.</summary>
    public void ShowNotificationMarker()
    {
        rootNotificationMarker.Visible = !_buttonsOpened;
        goalsNotificationMarker.Visible = _buttonsOpened;
    }

    public void HideNotificationMarker() => rootNotificationMarker.Visible = goalsNotificationMarker.Visible = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        _contents = openButton.Tooltip;
        openButton.Click += (_, _) => OpenGroupButtonClicked();
        diplomacyButton.Click += (_, _) => OnClicked?.Invoke(DiplomacyButton);
        statisticsButton.Click += (_, _) => OnClicked?.Invoke(StatisticsButton);
        goalsButton.Click += (_, _) => OnClicked?.Invoke(GoalsButton);
    }

    private void OpenGroupButtonClicked()
    {
        OnClicked?.Invoke(OpenButton);
        _buttonsOpened = !_buttonsOpened;
        toggle.Visible = buttonsGroup.Visible = _buttonsOpened;
        openButton.Tooltip = _buttonsOpened ? null : _contents; // it would cover the first of the buttons
        openIcon.Name = _buttonsOpened ? "ui_chevron_up" : "hud_group";
        Root.Background = _buttonsOpened ? Skin.Current.Frame("panel_hud") : null;
        if (rootNotificationMarker.Visible || goalsNotificationMarker.Visible)
            ShowNotificationMarker();
    }
}
