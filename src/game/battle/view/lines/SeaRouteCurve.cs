using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Ships follow an arc, so that two routes of one port part from each other: the one that crosses the least land.</summary>
public static class SeaRouteCurve
{
    private const int Pieces = 32;

    /// <summary>How far the arc's middle lies to the right, as a part of the distance. Of equally good arcs the first is taken.</summary>
    private static readonly float[] Depths = [0.12f, -0.12f, 0.25f, -0.25f, 0.4f, -0.4f];

    public static Vector2[] Find(SeaRouteLine route, Func<Vector2, bool> isLand) =>
        Depths.Select(depth => Bend(route, depth)).MinBy(line => line.Count(isLand))!;

    private static Vector2[] Bend(SeaRouteLine route, float depth)
    {
        var way = route.to - route.from;
        var line = new Vector2[Pieces + 1];
        for (var i = 0; i <= Pieces; i++)
            line[i] = route.from + way * i / Pieces + new Vector2(way.Y, -way.X) * (depth * MathF.Sin(MathF.PI * i / Pieces));
        return line;
    }
}
