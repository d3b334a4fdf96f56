using System.Collections.Concurrent;
using MapRoom.Engine.Assets;
using NVorbis;

namespace MapRoom.Engine.Sounds;

/// <summary>Paths and durations of the sound files.</summary>
public sealed class SoundFiles(ContentFolder content)
{
    private static readonly ConcurrentDictionary<string, float> SecondsByPath = new();

    public string PathOf(string file) => content.Get("audio/sounds/" + file, "");

    public string PathOfSong(string file) => content.Get("audio/music/" + file, "");

    /// <summary>Thread-safe. The first call for a file parses its codebooks, which takes milliseconds.</summary>
    public float SecondsOf(string file) => SecondsByPath.GetOrAdd(PathOf(file), ReadSeconds);

    private static float ReadSeconds(string path)
    {
        using var reader = new VorbisReader(path);
        return (float)reader.TotalTime.TotalSeconds;
    }
}
