namespace MapRoom.Hud;

public sealed class ChangeSoundsVolumePauseActionHandler(IAudioVolumeHandler volumeHandler)
    : BaseObject, IPauseMenuActionHandler, IPauseMenuSettingStateProvider
{
    public event PauseMenuSettingStateChangedDelegate? OnSettingStateChanged;

    public PauseMenuAction supportedAction => PauseMenuAction.EnableSound;

    public bool actionAvailable => true;

    public PauseMenuSetting pauseMenuSetting => PauseMenuSetting.Sounds;

    public bool settingEnabled => volumeHandler.isSoundsOn;

    public void Process()
    {
        volumeHandler.SwitchSoundsVolume();
        OnSettingStateChanged?.Invoke(pauseMenuSetting, settingEnabled);
    }
}
