namespace MapRoom.Meta;

public sealed class ChangeSoundsVolumeSettingsAction(IAudioVolumeHandler audioVolumeHandler) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ChangeSoundsVolume;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        audioVolumeHandler.SwitchSoundsVolume();
        completedCallback?.Invoke(settingsStateChanged: true);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo) => settingsInfo.isSoundsOn = audioVolumeHandler.isSoundsOn;
}
