namespace MapRoom.Hud;

public sealed class ChangeSoundsVolumePauseActionHandler(IAudioVolumeHandler volumeHandler)
    : SwitchPauseActionHandler(PauseMenuAction.EnableSound, PauseMenuSetting.Sounds)
{
    public override bool settingEnabled => volumeHandler.isSoundsOn;

    protected override void Switch() => volumeHandler.SwitchSoundsVolume();
}
