using System.Numerics;

namespace MapRoom.Engine.Tweens;

/// <summary>Moves a point or a size; the start value is read when it begins.</summary>
public sealed class VectorTween(Func<Vector3> get, Action<Vector3> set, Vector3 to, float duration, Func<float, float>? ease = null) : Tween
{
    private Vector3? _from;
    private float _time;

    protected override float Move(float seconds)
    {
        var from = _from ??= get();
        _time += seconds;
        set(_time >= duration ? to : Vector3.Lerp(from, to, (ease ?? Ease.Out)(_time / duration)));
        return _time - duration;
    }
}
