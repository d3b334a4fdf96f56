namespace MapRoom.Engine.Tweens;

/// <summary>Repeats a tween until it is killed.</summary>
public sealed class Endless(Func<Tween> make) : Tween
{
    private Tween? _current;

    protected override float Move(float seconds)
    {
        if (_current == null || _current.IsDone)
            _current = make();
        _current.Advance(seconds);
        return -1;
    }
}
