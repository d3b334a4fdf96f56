namespace MapRoom.Engine.Sounds;

/// <summary>The audio backend. Without one the game runs silently, with the same timing and callbacks.</summary>
public interface ISoundDevice
{
    /// <summary>Decodes a file in advance, on any thread, so that its first sound is not late.</summary>
    void Prepare(string file);

    /// <summary>Null when the device has no voice left.</summary>
    ISoundPlayback? Play(string file, bool loop, float volume, float pan);

    /// <summary>Plays a song in place of the one before.</summary>
    void PlaySong(string file, bool loop);

    /// <summary>The song ends after its last note instead of starting again.</summary>
    void EndSong();

    void StopSong();

    float SongVolume { set; }

    /// <summary>Whether the song has been heard to its end. A device that plays none never says so.</summary>
    bool HasSongEnded { get; }
}
