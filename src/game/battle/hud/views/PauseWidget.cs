namespace MapRoom.Hud;

public sealed class PauseWidget : GuiWidget, IPauseView
{
    private const float UnavailableOpacity = 0.5f;

    private Plate close = null!, leaveBattle = null!;
    private Switch music = null!, sounds = null!, mapView = null!;
    private Dictionary<PauseMenuAction, Plate> _actions = null!;
    private Dictionary<PauseMenuSetting, Switch> _settings = null!;

    public event PauseMenuActionActivatedDelegate? OnPauseMenuActionActivated;

    public void SyncActionsState(IReadOnlyDictionary<PauseMenuAction, bool> states)
    {
        foreach (var (action, button) in _actions)
            if (states.TryGetValue(action, out var isAvailable))
            {
                button.Enabled = isAvailable;
                button.Parent.Opacity = isAvailable ? 1 : UnavailableOpacity;
            }
    }

    public void SyncTogglesState(IReadOnlyDictionary<PauseMenuSetting, bool> states)
    {
        foreach (var (setting, isOn) in states)
            _settings[setting].IsOn = isOn;
    }

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        _settings = new() { [PauseMenuSetting.Music] = music, [PauseMenuSetting.Sounds] = sounds, [PauseMenuSetting.MapView] = mapView };
        _actions = new()
        {
            [PauseMenuAction.EnableMusic] = music,
            [PauseMenuAction.EnableSound] = sounds,
            [PauseMenuAction.ColorizeMap] = mapView,
            [PauseMenuAction.LeaveBattle] = leaveBattle,
        };
        close.Click += (_, _) => Close();
        foreach (var (action, button) in _actions)
            button.Click += (_, _) => OnPauseMenuActionActivated?.Invoke(action);
    }
}
