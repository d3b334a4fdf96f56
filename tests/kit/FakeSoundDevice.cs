namespace MapRoom.Tests.Kit;

/// <summary>A fake sound device that records what is audible. The files of a sound group are named "group-1.ogg" and so on.</summary>
public sealed class FakeSoundDevice : ISoundDevice
{
    private readonly List<string> _heard = [];
    private readonly List<Sound> _playing = [];

    public float SongVolume
    {
        set { }
    }

    public bool HasSongEnded { get; set; }

    /// <summary>The loops that run now, heard or not.</summary>
    public IEnumerable<string> Loops => _playing.Where(sound => sound.IsLoop).Select(sound => sound.Group);

    /// <summary>The volumes of everything that plays now, added up.</summary>
    public float Volume => _playing.Sum(sound => sound.Volume);

    /// <summary>The groups that began audibly since the last call.</summary>
    public string[] TakeHeard()
    {
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    public ISoundPlayback Play(string file, bool loop, float volume, float pan)
    {
        var name = Path.GetFileName(file);
        var sound = new Sound(name[..name.LastIndexOf('-')], loop, _playing) { Volume = volume };
        _playing.Add(sound);
        if (volume > 0)
            _heard.Add(sound.Group);
        return sound;
    }

    public void Prepare(string file)
    {
    }

    public void PlaySong(string file, bool loop) => HasSongEnded = false;

    public void EndSong()
    {
    }

    public void StopSong()
    {
    }

    private sealed class Sound(string group, bool isLoop, List<Sound> playing) : ISoundPlayback
    {
        public string Group => group;

        public bool IsLoop => isLoop;

        public float Volume { get; set; }

        public void Change(float volume, float pan) => Volume = volume;

        public void Stop() => playing.Remove(this);
    }
}
