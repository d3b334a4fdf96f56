using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Tweens;

/// <summary>Advances all tweens.</summary>
public sealed class TweenRunner(FrameGuard guard)
{
    private readonly List<Tween> _tweens = [];

    public Tween Start(Tween tween)
    {
        _tweens.Add(tween);
        return tween;
    }

    /// <summary>Once per frame.</summary>
    public void Update(float seconds)
    {
        for (int i = 0, count = _tweens.Count; i < count; i++)
            guard.Run(_tweens[i], seconds, static (tween, time) => tween.Advance(time));
        _tweens.RemoveAll(static tween => tween.IsDone);
    }
}
