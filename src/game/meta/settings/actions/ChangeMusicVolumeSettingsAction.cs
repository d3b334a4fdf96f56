namespace MapRoom.Meta;

public sealed class ChangeMusicVolumeSettingsAction(IAudioVolumeHandler audioVolumeHandler) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ChangeMusicVolume;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        audioVolumeHandler.SwitchMusicVolume();
        completedCallback?.Invoke(settingsStateChanged: true);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo) => settingsInfo.isMusicOn = audioVolumeHandler.isMusicOn;
}
