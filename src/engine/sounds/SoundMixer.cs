using System.Numerics;
using MapRoom.Engine.Logging;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Sounds;

/// <summary>
/// Plays sound groups by name. Every sound that exists ends after its time and calls back, also when it is muted or the
/// machine has no sound device; an unknown one is silent and calls back at once.
/// </summary>
public sealed class SoundMixer(SoundFiles files, ISoundDevice device, Random dice) : IUpdatable
{
    /// <summary>How fast the limiter gives the volume back, in full volumes a second. At once, the sound would pump.</summary>
    private const float GainRecovery = 1;

    private readonly List<SoundBank> _banks = [];
    private readonly Dictionary<string, string> _lastFiles = [];
    private readonly HashSet<string> _muted = [];
    private readonly List<Voice> _voices = [];
    private float _gain = 1;

    public Listener Listener { get; } = new();

    /// <summary>Silences everything; the sounds go on and end in their time.</summary>
    public bool IsMuted { get; set; }

    /// <summary>Makes a bank's groups known until the result is disposed.</summary>
    public IDisposable Load(SoundBank bank)
    {
        _banks.Add(bank);
        var sounds = bank.groups.SelectMany(group => group.files).ToArray();
        var paths = Array.ConvertAll(sounds, files.PathOf);
        Task.Run(() =>
        {
            Array.ForEach(sounds, file => files.SecondsOf(file));
            Array.ForEach(paths, device.Prepare);
        });
        return new LoadedBank(() => Unload(bank));
    }

    /// <summary>Plays a non-positional sound.</summary>
    public void Play(string group, Action? finished = null) => Play(group, node: null, place: null, finished);

    /// <summary>Plays a positional sound that follows the node.</summary>
    public void PlayAt(string group, Node node, Action? finished = null) => Play(group, node, node.Position, finished);

    public void PlayAt(string group, Vector3 place, Action? finished = null) => Play(group, node: null, place, finished);

    /// <summary>Ends the group's sounds at one node.</summary>
    public void StopAt(string group, Node node)
    {
        foreach (var voice in _voices)
            if (voice.Group.group == group && voice.Node == node)
                voice.Stop();
        EndVoices();
    }

    public void Mute(string group) => _muted.Add(group);

    public void Unmute(string group) => _muted.Remove(group);

    public void Update(float seconds)
    {
        foreach (var voice in _voices)
            voice.Advance(seconds);
        _gain = Math.Min(1, _gain + GainRecovery * seconds);
        ShareVolume();
        EndVoices();
    }

    private void Play(string name, Node? node, Vector3? place, Action? finished)
    {
        if (Find(name) is not { } group)
        {
            if (_banks.Count > 0)
                Log.Error($"sound: there is no «{name}»");
            finished?.Invoke();
            return;
        }
        var file = Draw(group);
        var voice = new Voice(group, files.SecondsOf(file), node, place ?? Listener.Position, finished);
        _voices.Add(voice);
        ShareVolume();
        voice.Playback = device.Play(files.PathOf(file), group.loop, LoudnessOf(voice) * _gain, PanOf(voice));
    }

    /// <summary>A limiter: together the sounds never get more than the full volume, or an air raid would clip.</summary>
    private void ShareVolume()
    {
        var total = 0f;
        foreach (var voice in _voices)
            total += LoudnessOf(voice);
        _gain = Math.Min(_gain, 1 / Math.Max(1, total));
        foreach (var voice in _voices)
            voice.Playback?.Change(LoudnessOf(voice) * _gain, PanOf(voice));
    }

    /// <summary>One-shots ring out across the scene change; loops and callbacks end, since their owners are gone.</summary>
    private void Unload(SoundBank bank)
    {
        _banks.Remove(bank);
        foreach (var voice in _voices)
            if (bank.groups.Contains(voice.Group))
                voice.Abandon();
        EndVoices();
    }

    private SoundGroup? Find(string name)
    {
        foreach (var bank in _banks)
            if (Array.Find(bank.groups, group => group.group == name) is { } found)
                return found;
        return null;
    }

    /// <summary>Any of the group's files, but not the last one again: repeats sound like a machine.</summary>
    private string Draw(SoundGroup group)
    {
        var last = Array.IndexOf(group.files, _lastFiles.GetValueOrDefault(group.group));
        var index = last < 0 || group.files.Length == 1
            ? dice.Next(group.files.Length)
            : (last + dice.Next(1, group.files.Length)) % group.files.Length;
        return _lastFiles[group.group] = group.files[index];
    }

    private float LoudnessOf(Voice voice)
    {
        if (IsMuted || _muted.Contains(voice.Group.group))
            return 0;
        return voice.Group.place ? voice.Group.volume * Listener.LoudnessOf(voice.Place) : voice.Group.volume;
    }

    private float PanOf(Voice voice) => voice.Group.place ? Listener.PanOf(voice.Place) : 0;

    /// <summary>Removes the finished voices before any callback runs, since a callback may start or stop sounds.</summary>
    private void EndVoices()
    {
        if (!_voices.Exists(static voice => voice.IsOver))
            return;
        var over = _voices.FindAll(static voice => voice.IsOver);
        _voices.RemoveAll(static voice => voice.IsOver);
        foreach (var voice in over)
        {
            voice.Playback?.Stop();
            voice.Finished?.Invoke();
        }
    }
}
