using System.Numerics;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Sounds;

/// <summary>One playing sound with its own clock, whether anybody hears it or not.</summary>
internal sealed class Voice(SoundGroup group, float seconds, Node? node, Vector3 place, Action? finished)
{
    private float _left = seconds;
    private float _fadePerSecond;
    private float _fade = 1;

    public SoundGroup Group => group;
    public Node? Node => node;
    public ISoundPlayback? Playback { get; set; }
    public Action? Finished { get; private set; } = finished;

    /// <summary>A sound at a node follows it.</summary>
    public Vector3 Place => node is { IsDestroyed: false } ? node.Position : place;

    public float Loudness => group.volume * _fade;

    public bool IsOver => _fade <= 0 || !group.loop && _left <= 0;

    public void FadeOut(float seconds)
    {
        if (seconds <= 0)
            _fade = 0;
        else
            _fadePerSecond = 1 / seconds;
    }

    public void Abandon()
    {
        Finished = null;
        if (group.loop)
            FadeOut(seconds: 0);
    }

    public void Advance(float seconds)
    {
        _left -= seconds;
        _fade = Math.Max(0, _fade - _fadePerSecond * seconds);
    }
}
