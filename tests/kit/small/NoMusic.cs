namespace MapRoom.Tests.Kit;

public sealed class NoMusic : IMusicPlayer
{
    public event SongLoopedDelegate? OnSongLooped
    {
        add { }
        remove { }
    }

    public void StartPlaylist(string playlistName)
    {
    }

    public void FadeOutPlaylist(float fadeOutTime, PlaylistFadedDelegate? callback) => callback?.Invoke();

    public void StopLoopingTrack()
    {
    }
}
