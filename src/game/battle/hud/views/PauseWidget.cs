namespace MapRoom.Hud;

public sealed class PauseWidget : GuiWidget, IPauseView
{
    private const float UnavailableOpacity = 0.5f;

    private Plate leaveBattle = null!;
    private Switch music = null!, sounds = null!, mapView = null!;
    private TextLabel musicState = null!, soundsState = null!, mapViewState = null!;
    private Dictionary<PauseMenuAction, Plate> _actions = null!;
    private Dictionary<PauseMenuSetting, (Switch Control, TextLabel Word)> _settings = null!;

    public event PauseMenuActionActivatedDelegate? OnPauseMenuActionActivated;

    public override bool holdsReplay => true;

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
            _settings[setting].Control.Show(isOn, _settings[setting].Word);
    }

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        _settings = new()
        {
            [PauseMenuSetting.Music] = (music, musicState),
            [PauseMenuSetting.Sounds] = (sounds, soundsState),
            [PauseMenuSetting.MapView] = (mapView, mapViewState),
        };
        _actions = new()
        {
            [PauseMenuAction.EnableMusic] = music,
            [PauseMenuAction.EnableSound] = sounds,
            [PauseMenuAction.ColorizeMap] = mapView,
            [PauseMenuAction.LeaveBattle] = leaveBattle,
        };
        foreach (var (action, button) in _actions)
            button.Click += (_, _) => OnPauseMenuActionActivated?.Invoke(action);
    }
}
