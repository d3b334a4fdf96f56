using System.Numerics;

namespace MapRoom.Engine.Tweens;

/// <summary>Tweens of numbers and of points.</summary>
public static class ValueTween
{
    public static Tween Of(Func<float> get, Action<float> set, float to, float duration) =>
        new ValueTween<float>(get, set, to, duration, static (from, to, share) => from + (to - from) * share, ease: null);

    public static Tween Of(Func<Vector3> get, Action<Vector3> set, Vector3 to, float duration, Func<float, float>? ease = null) =>
        new ValueTween<Vector3>(get, set, to, duration, Vector3.Lerp, ease);
}
