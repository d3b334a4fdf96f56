namespace MapRoom.Framework;

/// <summary>The music and sound switches, persisted in the store.</summary>
public sealed class AudioVolumeHandler : BaseObject, IAudioVolumeHandler
{
    private const string MusicMutedKey = "AUDIO_MUSIC_MUTED";
    private const string SoundsMutedKey = "AUDIO_SOUNDS_MUTED";
    private readonly Store _store;
    private readonly Jukebox _music;
    private readonly SoundMixer _sounds;

    public AudioVolumeHandler(Store store, Jukebox music, SoundMixer sounds)
    {
        (_store, _music, _sounds) = (store, music, sounds);
        Apply();
    }

    public bool isMusicOn => !_store.Get(MusicMutedKey, false);

    public bool isSoundsOn => !_store.Get(SoundsMutedKey, false);

    public void SwitchMusicVolume()
    {
        _store.Set(MusicMutedKey, isMusicOn);
        Apply();
    }

    public void SwitchSoundsVolume()
    {
        _store.Set(SoundsMutedKey, isSoundsOn);
        Apply();
    }

    private void Apply()
    {
        _music.IsMuted = !isMusicOn;
        _sounds.IsMuted = !isSoundsOn;
    }
}
