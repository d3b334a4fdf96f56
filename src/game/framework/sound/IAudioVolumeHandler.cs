namespace MapRoom.Framework;

public interface IAudioVolumeHandler
{
    bool isMusicOn { get; }

    bool isSoundsOn { get; }

    void SwitchMusicVolume();

    void SwitchSoundsVolume();
}
