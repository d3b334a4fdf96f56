namespace MapRoom.Hud;

public sealed class ChangeMusicVolumePauseActionHandler(IAudioVolumeHandler volumeHandler)
    : SwitchPauseActionHandler(PauseMenuAction.EnableMusic, PauseMenuSetting.Music)
{
    public override bool settingEnabled => volumeHandler.isMusicOn;

    protected override void Switch() => volumeHandler.SwitchMusicVolume();
}
