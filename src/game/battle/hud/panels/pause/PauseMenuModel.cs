namespace MapRoom.Hud;

public sealed class PauseMenuModel : BaseObject, IPauseMenuModel
{
    private readonly IReadOnlyList<IPauseMenuActionHandler> _actionHandlers;
    private readonly IReadOnlyList<IPauseMenuSettingStateProvider> _settings;

    public PauseMenuModel(IReadOnlyList<IPauseMenuActionHandler> actionHandlers, IReadOnlyList<IPauseMenuSettingStateProvider> settings)
    {
        (_actionHandlers, _settings) = (actionHandlers, settings);
        foreach (var provider in settings)
            provider.OnSettingStateChanged += (setting, enabled) => OnSettingStateChanged?.Invoke(setting, enabled);
    }

    public event PauseMenuSettingStateChangedDelegate? OnSettingStateChanged;

    public IReadOnlyDictionary<PauseMenuAction, bool> actionsState =>
        _actionHandlers.ToDictionary(handler => handler.supportedAction, handler => handler.actionAvailable);

    public IReadOnlyDictionary<PauseMenuSetting, bool> settingsState =>
        _settings.ToDictionary(provider => provider.pauseMenuSetting, provider => provider.settingEnabled);

    public void ProcessMenuAction(PauseMenuAction menuAction) =>
        _actionHandlers.FirstOrDefault(handler => handler.supportedAction == menuAction)?.Process();
}
