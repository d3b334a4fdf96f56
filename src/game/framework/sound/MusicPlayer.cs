namespace MapRoom.Framework;

public sealed class MusicPlayer : BaseObject, IMusicPlayer
{
    private readonly Jukebox _playlistController;

    public MusicPlayer(Jukebox playlistController)
    {
        _playlistController = playlistController;
        playlistController.SongLooped += songName => OnSongLooped?.Invoke(songName);
    }

    public event SongLoopedDelegate? OnSongLooped;

    public void StartPlaylist(string playlistName)
    {
        _playlistController.SetVolume(1);
        _playlistController.Start(playlistName);
    }

    public void FadeOutPlaylist(float fadeOutTime, PlaylistFadedDelegate? callback) =>
        _playlistController.FadeTo(volume: 0, fadeOutTime, () =>
    {
        _playlistController.Stop();
        callback?.Invoke();
    });

    public void StopLoopingTrack() => _playlistController.StopLooping();
}
