namespace MapRoom.Tests.Engine;

/// <summary>A machine that cannot play anything.</summary>
internal sealed class Silence : ISoundDevice
{
    public float SongVolume
    {
        set { }
    }

    public bool HasSongEnded => false;

    public void Prepare(string file)
    {
    }

    public ISoundPlayback? Play(string file, bool loop, float volume, float pan) => null;

    public void PlaySong(string file, bool loop)
    {
    }

    public void EndSong()
    {
    }

    public void StopSong()
    {
    }
}
