using MapRoom.Playback;

namespace MapRoom.Hud;

public sealed class PauseMenu : BattleHudItemOwner<PauseButton>
{
    private readonly IPauseMenuModel _model;
    private readonly ISoundsPlayer _soundsPlayer;
    private readonly ISkipMoviesClipPanel _skipPanel;
    private readonly LazyWindow<IPauseView> _window;

    public PauseMenu(IPauseMenuModel model, IGuiWidgetLoader guiWidgetLoader, ISoundsPlayer soundsPlayer, ISkipMoviesClipPanel skipPanel)
        : base("prefab/ui/battle_hud_pause_button")
    {
        (_model, _soundsPlayer, _skipPanel) = (model, soundsPlayer, skipPanel);
        _window = new LazyWindow<IPauseView>(guiWidgetLoader, "prefab/ui/widget/pause", Connect);
    }

    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }

    protected override void Connect(PauseButton item)
    {
        item.OnClicked += () => _soundsPlayer.PlaySound("battle_hud_button_click");
        item.OnClicked += Show;
        _skipPanel.OnVisibilityChanged += _ => item.BringToFront();
    }

    private void Connect(IPauseView view)
    {
        view.OnPauseMenuActionActivated += _model.ProcessMenuAction;
        _model.OnSettingStateChanged += (setting, enabled) =>
            view.SyncTogglesState(new Dictionary<PauseMenuSetting, bool> { [setting] = enabled });
    }

    private void Show() => _window.Use(view =>
    {
        view.SyncActionsState(_model.actionsState);
        view.SyncTogglesState(_model.settingsState);
        view.Show();
    });
}
