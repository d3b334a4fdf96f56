namespace MapRoom.Engine.Tweens;

/// <summary>Moves a value; where it starts is read when it begins. <see cref="ValueTween"/> makes one.</summary>
public sealed class ValueTween<T>(Func<T> get, Action<T> set, T to, float duration, Func<T, T, float, T> mix, Func<float, float>? ease) : Tween where T : struct
{
    private T? _from;
    private float _time;

    protected override float Move(float seconds)
    {
        var from = _from ??= get();
        _time += seconds;
        set(_time >= duration ? to : mix(from, to, (ease ?? Ease.Out)(_time / duration)));
        return _time - duration;
    }
}
