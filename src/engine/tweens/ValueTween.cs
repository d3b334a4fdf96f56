namespace MapRoom.Engine.Tweens;

/// <summary>Moves a number; the start value is read when it begins.</summary>
public sealed class ValueTween(Func<float> get, Action<float> set, float to, float duration, Func<float, float>? ease = null) : Tween
{
    private float? _from;
    private float _time;

    protected override float Move(float seconds)
    {
        var from = _from ??= get();
        _time += seconds;
        set(_time >= duration ? to : from + (to - from) * (ease ?? Ease.Out)(_time / duration));
        return _time - duration;
    }
}
