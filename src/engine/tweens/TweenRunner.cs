namespace MapRoom.Engine.Tweens;

public sealed class TweenRunner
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
            _tweens[i].Advance(seconds);
        _tweens.RemoveAll(static tween => tween.IsDone);
    }
}
