namespace MapRoom.Hud;

public sealed class ChangeMusicVolumePauseActionHandler(IAudioVolumeHandler volumeHandler)
    : BaseObject, IPauseMenuActionHandler, IPauseMenuSettingStateProvider
{
    public event PauseMenuSettingStateChangedDelegate? OnSettingStateChanged;

    public PauseMenuAction supportedAction => PauseMenuAction.EnableMusic;

    public bool actionAvailable => true;

    public PauseMenuSetting pauseMenuSetting => PauseMenuSetting.Music;

    public bool settingEnabled => volumeHandler.isMusicOn;

    public void Process()
    {
        volumeHandler.SwitchMusicVolume();
        OnSettingStateChanged?.Invoke(pauseMenuSetting, settingEnabled);
    }
}
