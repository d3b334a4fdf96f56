namespace MapRoom.Engine.Tweens;

/// <summary>Interpolates a value; the start value is read when the tween begins. Created by <see cref="ValueTween"/>.</summary>
public sealed class ValueTween<T>(Func<T> get, Action<T> set, T to, float duration, Func<T, T, float, T> mix, Func<float, float>? ease)
    : Tween where T : struct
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
