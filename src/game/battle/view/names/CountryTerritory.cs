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

    /// <summary>From the capital, in units of the flat map.</summary>
    private const float HomeReach = 2;

    public static Path64 ToPolygon(IReadOnlyList<ProvinceSegment> segments) =>
        [.. segments.Select(segment => ToPoint(segment.start))];

    /// <summary>The largest region near the capital has a name however small it is: Denmark's is Jutland, not Iceland.</summary>
    public static CountryRegion[] FindRegions(Paths64 provinces, Vector2? capital = null)
    {
        var joined = new Paths64();
        var clipper = new Clipper64 { PreserveCollinear = false };
        clipper.AddSubject(provinces);
        clipper.Execute(ClipType.Union, FillRule.EvenOdd, joined);
        if (joined.Count == 1)
            return [new CountryRegion(ToPoints(joined[0]), [])];
        var inner = joined.Where(polygon => joined.Exists(other => LiesIn(polygon, other))).ToHashSet();
        var outer = joined.FindAll(polygon => !inner.Contains(polygon));
        var home = outer.Where(polygon => capital is { } place && IsNear(polygon, place)).MaxBy(AreaOf);
        return [.. outer.Where(polygon => polygon == home || AreaOf(polygon) >= SmallestArea).Select(polygon =>
            new CountryRegion(ToPoints(polygon), [.. inner.Where(hole => LiesIn(hole, polygon)).Select(ToPoints)]))];
    }

    private static double AreaOf(Path64 polygon) => Math.Abs(Clipper.Area(polygon));

    private static bool IsNear(Path64 polygon, Vector2 place) => ToPoints(polygon).Any(point => Vector2.Distance(point, place) < HomeReach);

    private static Point64 ToPoint(Vector2 place) => new((long)(place.X * Precision), (long)(place.Y * Precision));

    private static bool LiesIn(Path64 polygon, Path64 other) =>
        polygon != other && polygon.Count < other.Count
            && polygon.Exists(point => Clipper.PointInPolygon(point, other) != PointInPolygonResult.IsOutside);

    private static IReadOnlyList<Vector2> ToPoints(Path64 polygon) =>
        [.. polygon.Select(point => new Vector2(point.X / Precision, point.Y / Precision))];
}
