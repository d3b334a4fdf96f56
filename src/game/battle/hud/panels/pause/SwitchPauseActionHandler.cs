namespace MapRoom.Hud;

/// <summary>Base of the pause menu's entries that turn a setting on and off.</summary>
public abstract class SwitchPauseActionHandler(PauseMenuAction action, PauseMenuSetting setting)
    : BaseObject, IPauseMenuActionHandler, IPauseMenuSettingStateProvider
{
    public event PauseMenuSettingStateChangedDelegate? OnSettingStateChanged;

    public PauseMenuAction supportedAction => action;

    public virtual bool actionAvailable => true;

    public PauseMenuSetting pauseMenuSetting => setting;

    public abstract bool settingEnabled { get; }

    public void Process()
    {
        Switch();
        OnSettingStateChanged?.Invoke(setting, settingEnabled);
    }

    protected abstract void Switch();
}
