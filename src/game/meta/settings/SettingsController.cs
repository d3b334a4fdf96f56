using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class SettingsController : AsyncDataInitializer<IAssetsContainer, IMainMenu>, ISettingsController, IDisposable
{
    private readonly ISettingsModel _model;
    private readonly IRemoteSaves _remoteSaves;
    private readonly LazyWindow<ISettingsView> _window;
    private readonly MainMenuItemLoader<SettingsButton> _button;

    public SettingsController(IGuiWidgetLoader guiWidgetLoader, ISettingsModel model, IRemoteSaves remoteSaves)
    {
        (_model, _remoteSaves) = (model, remoteSaves);
        _window = new LazyWindow<ISettingsView>(guiWidgetLoader, "prefabs/ui/widget/settings", Connect);
        _button = new MainMenuItemLoader<SettingsButton>("prefabs/ui/item/settings_button", button => button.OnClick += ClickButton);
        remoteSaves.OnLoggedOut += Refresh;
    }

    public event PlaySoundsDelegate? OnClickSettingsButton;
    public event PlaySoundsDelegate? OnClickButton;
    public event PlaySoundsDelegate? OnOpenSound;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IMainMenu menu) => _button.Load(assetsContainer, menu);

    public void Show() => _window.Use(view =>
    {
        view.FillWith(_model.settingsInfo);
        view.Show();
        OnOpenSound?.Invoke();
    });

    public void Dispose()
    {
        _remoteSaves.OnLoggedOut -= Refresh;
        _window.Dispose();
    }

    private void Refresh() => _window.view?.FillWith(_model.settingsInfo);

    private void ClickButton()
    {
        OnClickSettingsButton?.Invoke();
        Show();
    }

    private void Connect(ISettingsView view) => view.OnSettingsButtonClick += actionType =>
    {
        OnClickButton?.Invoke();
        _model.PerformAction(actionType, settingsStateChanged =>
        {
            if (settingsStateChanged)
                Refresh();
        });
    };
}
