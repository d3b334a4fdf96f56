namespace MapRoom.Engine.Sounds;

/// <summary>For machines without a sound device and for the host without a window.</summary>
public sealed class Silence : ISoundDevice
{
    public float SongVolume
    {
        set { }
    }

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
