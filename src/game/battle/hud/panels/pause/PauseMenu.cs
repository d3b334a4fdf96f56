namespace MapRoom.Hud;

public sealed class PauseMenu : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IDisposable
{
    private readonly IPauseMenuModel _model;
    private readonly ISoundsPlayer _soundsPlayer;
    private readonly LazyWindow<IPauseView> _window;
    private IAssetEntity<Template>? _buttonTemplate;

    public PauseMenu(IPauseMenuModel model, IGuiWidgetLoader guiWidgetLoader, ISoundsPlayer soundsPlayer)
    {
        (_model, _soundsPlayer) = (model, soundsPlayer);
        _window = new LazyWindow<IPauseView>(guiWidgetLoader, "prefab/ui/widget/pause", Connect);
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _buttonTemplate = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_pause_button");
        yield return _buttonTemplate;
        hud.AddItem(_buttonTemplate.obj!, ConnectButton);
    }

    public void Dispose()
    {
        _buttonTemplate?.Release();
        _window.Dispose();
    }

    private void ConnectButton(BattleHudItem added)
    {
        if (added is not PauseButton button)
            return;
        button.OnClicked += () => _soundsPlayer.PlaySound("battle_hud_button_click");
        button.OnClicked += Show;
    }

    private void Connect(IPauseView view)
    {
        view.OnPauseMenuActionActivated += _model.ProcessMenuAction;
        _model.OnSettingStateChanged += (setting, enabled) => view.SyncTogglesState(new Dictionary<PauseMenuSetting, bool> { [setting] = enabled });
    }

    private void Show() => _window.Use(view =>
    {
        view.SyncActionsState(_model.actionsState);
        view.SyncTogglesState(_model.settingsState);
        view.Show();
    });
}
