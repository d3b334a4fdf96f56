using System.Numerics;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Sounds;

/// <summary>One playing sound with its own clock, whether anybody hears it or not.</summary>
internal sealed class Voice(SoundGroup group, float seconds, Node? node, Vector3 place, Action? finished)
{
    private float _left = seconds;
    private bool _isStopped;

    public SoundGroup Group => group;
    public Node? Node => node;
    public ISoundPlayback? Playback { get; set; }
    public Action? Finished { get; private set; } = finished;

    /// <summary>A sound at a node follows it.</summary>
    public Vector3 Place => node is { IsDestroyed: false } ? node.Position : place;

    public bool IsOver => _isStopped || !group.loop && _left <= 0;

    public void Stop() => _isStopped = true;

    public void Abandon()
    {
        Finished = null;
        if (group.loop)
            Stop();
    }

    public void Advance(float seconds) => _left -= seconds;
}
