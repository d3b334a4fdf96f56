namespace MapRoom.Framework;

public delegate void PlaylistFadedDelegate();
public delegate void SongLoopedDelegate(string songName);

public interface IMusicPlayer
{
    event SongLoopedDelegate OnSongLooped;

    void StartPlaylist(string playlistName);

    void FadeOutPlaylist(float fadeOutTime, PlaylistFadedDelegate? callback);

    /// <summary>The playlist goes on after the current song.</summary>
    void StopLoopingTrack();
}
