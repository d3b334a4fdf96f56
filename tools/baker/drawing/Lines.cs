using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Polyline helpers.</summary>
public static class Lines
{
    /// <summary>Douglas-Peucker simplification. Both ends stay.</summary>
    public static Vector2[] Simplify(Vector2[] line, float tolerance)
    {
        if (line.Length <= 2)
            return line;
        var farthest = Enumerable.Range(1, line.Length - 2).MaxBy(i => DistanceTo(line[0], line[^1], line[i]));
        if (line[0] != line[^1] && DistanceTo(line[0], line[^1], line[farthest]) <= tolerance)
            return [line[0], line[^1]];
        return [.. Simplify(line[..(farthest + 1)], tolerance), .. Simplify(line[farthest..], tolerance).Skip(1)];
    }

    public static float DistanceTo(Vector2 start, Vector2 end, Vector2 point)
    {
        var along = start == end ? 0 : Math.Clamp(Vector2.Dot(point - start, end - start) / Vector2.DistanceSquared(start, end), 0, 1);
        return Vector2.Distance(point, Vector2.Lerp(start, end, along));
    }
}
