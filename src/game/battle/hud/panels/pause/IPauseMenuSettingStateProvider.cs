namespace MapRoom.Hud;

public delegate void PauseMenuSettingStateChangedDelegate(PauseMenuSetting setting, bool enabled);

public interface IPauseMenuSettingStateProvider
{
    event PauseMenuSettingStateChangedDelegate OnSettingStateChanged;

    PauseMenuSetting pauseMenuSetting { get; }

    bool settingEnabled { get; }
}
