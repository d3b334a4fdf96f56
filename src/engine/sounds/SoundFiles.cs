using MapRoom.Engine.Assets;
using NVorbis;

namespace MapRoom.Engine.Sounds;

/// <summary>Paths and durations of the sound files.</summary>
public sealed class SoundFiles(ContentFolder content)
{
    private readonly Dictionary<string, float> _seconds = [];

    public string PathOf(string file) => content.Get("audio/sounds/" + file, "");

    public string PathOfSong(string file) => content.Get("audio/music/" + file, "");

    public float SecondsOf(string file)
    {
        if (_seconds.TryGetValue(file, out var known))
            return known;
        using var reader = new VorbisReader(PathOf(file));
        return _seconds[file] = (float)reader.TotalTime.TotalSeconds;
    }
}
