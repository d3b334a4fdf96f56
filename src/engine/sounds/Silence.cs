namespace MapRoom.Engine.Sounds;

/// <summary>The null audio backend, for machines without a sound device and for the headless host.</summary>
public sealed class Silence : ISoundDevice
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
