using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Hands out the screen's room to names and signs, so that none lies on another or under a marker.</summary>
public sealed class LabelRoom
{
    private readonly List<(Vector2 Middle, Vector2 Half)> _taken = [];

    public void Clear() => _taken.Clear();

    public void Take(Vector2 middle, Vector2 half) => _taken.Add((middle, half));

    /// <summary>Takes the first free one of some places; none when all are taken.</summary>
    public Vector2? TakeFirst(Vector2 half, params ReadOnlySpan<Vector2> middles)
    {
        foreach (var middle in middles)
            if (IsFree(middle, half))
            {
                Take(middle, half);
                return middle;
            }
        return null;
    }

    private bool IsFree(Vector2 middle, Vector2 half)
    {
        foreach (var other in _taken)
            if (Vector2.LessThanAll(Vector2.Abs(other.Middle - middle), other.Half + half))
                return false;
        return true;
    }
}
