using System.Numerics;
using Clipper2Lib;

namespace MapRoom.BattleView;

/// <summary>Joins provinces to the connected regions that are worth a name.</summary>
public static class CountryTerritory
{
    /// <summary>Map coordinates become whole numbers with this precision.</summary>
    private const float Precision = 1000;

    /// <summary>Two square units of the flat map.</summary>
    private const double SmallestArea = 2 * Precision * Precision;

    public static Path64 ToPolygon(IReadOnlyList<ProvinceSegment> segments) =>
        [.. segments.Select(segment => new Point64((long)(segment.start.X * Precision), (long)(segment.start.Y * Precision)))];

    public static CountryRegion[] FindRegions(Paths64 provinces)
    {
        var joined = new Paths64();
        var clipper = new Clipper64 { PreserveCollinear = false };
        clipper.AddSubject(provinces);
        clipper.Execute(ClipType.Union, FillRule.EvenOdd, joined);
        if (joined.Count == 1)
            return [new CountryRegion(ToPoints(joined[0]), [])];
        var inner = joined.Where(polygon => joined.Exists(other => LiesIn(polygon, other))).ToHashSet();
        return [.. joined.Where(polygon => !inner.Contains(polygon) && Math.Abs(Clipper.Area(polygon)) >= SmallestArea).Select(polygon =>
            new CountryRegion(ToPoints(polygon), [.. inner.Where(hole => LiesIn(hole, polygon)).Select(ToPoints)]))];
    }

    private static bool LiesIn(Path64 polygon, Path64 other) =>
        polygon != other && polygon.Count < other.Count && polygon.Exists(point => Clipper.PointInPolygon(point, other) != PointInPolygonResult.IsOutside);

    private static IReadOnlyList<Vector2> ToPoints(Path64 polygon) =>
        [.. polygon.Select(point => new Vector2(point.X / Precision, point.Y / Precision))];
}
