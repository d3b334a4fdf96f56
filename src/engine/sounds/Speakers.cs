using System.Collections.Concurrent;
using MapRoom.Engine.Logging;
using Microsoft.Xna.Framework.Audio;
using Microsoft.Xna.Framework.Media;
using MediaSong = Microsoft.Xna.Framework.Media.Song;
using NVorbis;

namespace MapRoom.Engine.Sounds;

/// <summary>The OpenAL backend. Without a sound device the first attempt is logged and the game stays silent.</summary>
public sealed class Speakers : ISoundDevice
{
    private readonly ConcurrentDictionary<string, Lazy<SoundEffect>> _effects = new();
    private readonly Dictionary<string, MediaSong> _songs = [];
    private volatile bool _isBroken;

    public float SongVolume
    {
        set => Try(() => MediaPlayer.Volume = value);
    }

    public bool HasSongEnded => !_isBroken && MediaPlayer.State == MediaState.Stopped;

    public void Prepare(string file) => Try(() => _ = Effect(file));

    public ISoundPlayback? Play(string file, bool loop, float volume, float pan)
    {
        ISoundPlayback? playback = null;
        Try(() =>
        {
            var instance = Effect(file).CreateInstance();
            instance.IsLooped = loop;
            instance.Volume = volume;
            instance.Pan = pan;
            instance.Play();
            playback = new SpeakerPlayback(instance);
        });
        return playback;
    }

    public void PlaySong(string file, bool loop) => Try(() =>
    {
        if (!_songs.TryGetValue(file, out var song))
            _songs[file] = song = MediaSong.FromUri(Path.GetFileName(file), new Uri(file));
        MediaPlayer.IsRepeating = loop;
        MediaPlayer.Play(song);
    });

    public void EndSong() => Try(() => MediaPlayer.IsRepeating = false);

    public void StopSong() => Try(MediaPlayer.Stop);

    private SoundEffect Effect(string file) => _effects.GetOrAdd(file, path => new Lazy<SoundEffect>(() => Decode(path))).Value;

    private static SoundEffect Decode(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples * reader.Channels];
        var length = 0;
        while (length < samples.Length && reader.ReadSamples(samples, length, samples.Length - length) is var read and > 0)
            length += read;
        var bytes = new byte[length * 2];
        for (var i = 0; i < length; i++)
            BitConverter.TryWriteBytes(bytes.AsSpan(i * 2), (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
        return new SoundEffect(bytes, reader.SampleRate, (AudioChannels)reader.Channels);
    }

    private void Try(Action action)
    {
        if (_isBroken)
            return;
        try
        {
            action();
        }
        catch (InstancePlayLimitException)
        {
            // OpenAL is out of sources; among so many sounds one more is not missed.
        }
        catch (Exception error) when (error is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            _isBroken = true;
            Log.Line($"No sound device, the game is silent: {error.Message}");
        }
    }
}
