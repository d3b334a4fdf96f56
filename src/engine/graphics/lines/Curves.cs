using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>Joins and smooths polylines.</summary>
public static class Curves
{
    private const int RelaxRounds = 8;

    /// <summary>Joins directed pieces end to end, so that wide lines have no gaps where pieces meet.</summary>
    public static List<Vector2[]> Join(IReadOnlyCollection<Vector2[]> pieces)
    {
        var byStart = new Dictionary<Vector2, Queue<Vector2[]>>();
        var ends = new HashSet<Vector2>();
        foreach (var piece in pieces)
        {
            if (!byStart.TryGetValue(piece[0], out var queue))
                byStart[piece[0]] = queue = new Queue<Vector2[]>();
            queue.Enqueue(piece);
            ends.Add(piece[^1]);
        }
        var lines = new List<Vector2[]>();
        // Open polylines come first; what is left are closed rings.
        foreach (var isRing in new[] { false, true })
            foreach (var (start, queue) in byStart)
                while (ends.Contains(start) == isRing && queue.Count > 0)
                    lines.Add(Follow(start, byStart));
        return lines;
    }

    /// <summary>Smooths away bends that are smaller than the line's width. The end points stay.</summary>
    public static Vector2[] Relax(Vector2[] line)
    {
        Vector2[] from = [.. line], to = [.. line];
        for (var round = 0; round < RelaxRounds; round++, (from, to) = (to, from))
            for (var i = 1; i < from.Length - 1; i++)
                to[i] = from[i] / 2 + (from[i - 1] + from[i + 1]) / 4;
        return from;
    }

    public static Vector2[] Circle(Vector2 middle, float radius, int corners)
    {
        var circle = new Vector2[corners + 1];
        for (var i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * i / corners);
            circle[i] = middle + new Vector2(cos, sin) * radius;
        }
        circle[corners] = circle[0];
        return circle;
    }

    private static Vector2[] Follow(Vector2 start, Dictionary<Vector2, Queue<Vector2[]>> byStart)
    {
        List<Vector2> line = [start];
        while (byStart.TryGetValue(line[^1], out var next) && next.TryDequeue(out var piece))
            line.AddRange(piece.AsSpan(1));
        return [.. line];
    }
}
