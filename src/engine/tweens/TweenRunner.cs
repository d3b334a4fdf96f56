using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Tweens;

/// <summary>Advances all tweens. An exception ends only the tween that threw it.</summary>
public sealed class TweenRunner
{
    private readonly List<Tween> _tweens = [];

    /// <summary>Raised for every exception, after it was logged.</summary>
    public event Action<Exception>? Failed;

    public Tween Start(Tween tween)
    {
        _tweens.Add(tween);
        return tween;
    }

    /// <summary>Once per frame.</summary>
    public void Update(float seconds)
    {
        for (int i = 0, count = _tweens.Count; i < count; i++)
            Advance(_tweens[i], seconds);
        _tweens.RemoveAll(static tween => tween.IsDone);
    }

    private void Advance(Tween tween, float seconds)
    {
        try
        {
            tween.Advance(seconds);
        }
        catch (Exception error)
        {
            Log.Error("tween", error);
            Failed?.Invoke(error);
        }
    }
}
