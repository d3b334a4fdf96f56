using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Moves markers apart until none covers another.</summary>
public static class MarkerLayout
{
    private const int Rounds = 14;
    private const float Gap = 2;

    public static void Spread(Span<MarkerBox> boxes)
    {
        for (var (round, moved) = (0, true); moved && round < Rounds; round++)
        {
            moved = false;
            for (var i = 0; i < boxes.Length; i++)
                for (var j = i + 1; j < boxes.Length; j++)
                    moved |= PushApart(ref boxes[i], ref boxes[j]);
        }
    }

    private static bool PushApart(ref MarkerBox one, ref MarkerBox other)
    {
        var way = other.Middle - one.Middle;
        var overlap = one.Half + other.Half + new Vector2(Gap - MathF.Abs(way.X), Gap - MathF.Abs(way.Y));
        if (overlap.X <= 0 || overlap.Y <= 0)
            return false;
        var push = overlap.Y <= overlap.X
            ? new Vector2(0, MathF.CopySign(overlap.Y, way.Y))
            : new Vector2(MathF.CopySign(overlap.X, way.X), 0);
        one.Middle = one.Middle - push / 2;
        other.Middle = other.Middle + push / 2;
        return true;
    }
}
