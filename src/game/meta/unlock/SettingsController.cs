namespace MapRoom.Meta;

public sealed class SettingsController : AsyncDataInitializer<IAssetsContainer, IMainMenu>, ISettingsController, IDisposable
{
    private readonly ISettingsModel _model;
    private readonly LazyWindow<ISettingsView> _window;
    private IAssetEntity<Template>? _buttonTemplate;

    public SettingsController(IGuiWidgetLoader guiWidgetLoader, ISettingsModel model)
    {
        _model = model;
        _window = new LazyWindow<ISettingsView>(guiWidgetLoader, "prefabs/ui/widget/settings", Connect);
    }

    public event PlaySoundsDelegate? OnClickSettingsButton;
    public event PlaySoundsDelegate? OnClickButton;
    public event PlaySoundsDelegate? OnOpenSound;

    public override IEnumerator LoadData(IAssetsContainer param1, IMainMenu param2)
    {
        _buttonTemplate = param1.LoadAssetAsync<Template>("prefabs/ui/item/settings_button");
        yield return _buttonTemplate;
        param2.AddItem(_buttonTemplate.obj!, 0, added =>
        {
            if (added is not SettingsButton button)
                return;
            button.OnClick += () => OnClickSettingsButton?.Invoke();
            button.OnClick += Show;
        });
    }

    public void Show() => _window.Use(view =>
    {
        view.FillWith(_model.settingsInfo);
        view.Show();
        OnOpenSound?.Invoke();
    });

    public void Dispose()
    {
        _buttonTemplate?.Release();
        _window.Dispose();
    }

    private void Connect(ISettingsView view) => view.OnSettingsButtonClick += actionType =>
    {
        OnClickButton?.Invoke();
        _model.PerformAction(actionType, settingsStateChanged =>
        {
            if (settingsStateChanged)
                view.FillWith(_model.settingsInfo);
        });
    };
}
