using System.Numerics;
using Clipper2Lib;

namespace MapRoom.Baker;

/// <summary>
/// How wooded the ground is. The land shader thresholds it at middle grey, so the edges are sharp at every zoom. Black masks the lakes,
/// which the widest level leaves out because they would cut the countries' names.
/// </summary>
public sealed class WoodsFile(string map) : IBakedFile
{
    private const int WoodReach = 16; // pixels of the picture around a tree
    private const float ShoreWidth = 6; // map pixels
    private const float Barest = 0.25f;

    public string Name => $"map/{map}/woods.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        var woods = FindWoods(plan, relief);
        var lakes = FindLakes(plan);
        var pixel = (float)plan.Drawing.Width / relief.Width;
        return Picture.Paint(relief.Width, relief.Height, (x, y) => IsIn(lakes, new PointD((x + 0.5f) * pixel, (y + 0.5f) * pixel))
            ? Vector3.Zero
            : new Vector3(MathF.Max(Barest, 0.46f * (woods[y * relief.Width + x] + EdgeAt(x, y)))));
    }

    private static float EdgeAt(int x, int y) => 0.7f * Noise.At(x / 11f, y / 11f) + 0.45f * Noise.At(x / 4f, y / 4f);

    /// <summary>With their shores. Gulfs that were drawn as lakes reach the sea or the map's edge, and stay.</summary>
    private static (RectD Bounds, PathD Shore)[] FindLakes(MapPlan plan) =>
    [
        .. from lake in plan.Lines.Lakes
           from shore in Clipper.InflatePaths([[.. lake.Select(ToPoint)]], ShoreWidth, JoinType.Round, EndType.Polygon)
           where shore.TrueForAll(point => plan.Drawing.IsLand(plan.ProvinceAt(plan.Space.ToWorld(new((float)point.x, (float)point.y)))))
           select (Clipper.GetBounds(shore), shore),
    ];

    private static PointD ToPoint(Vector2 point) => new(point.X, point.Y);

    private static bool IsIn((RectD Bounds, PathD Shore)[] lakes, PointD point) => Array.Exists(lakes, lake =>
        lake.Bounds.Contains(point) && Clipper.PointInPolygon(point, lake.Shore) != PointInPolygonResult.IsOutside);

    /// <summary>The ground is green where the scenery has trees.</summary>
    private static float[] FindWoods(MapPlan plan, Relief relief)
    {
        var woods = new float[relief.Width * relief.Height];
        var scale = (float)relief.Width / plan.Drawing.Width;
        foreach (var tree in plan.Scenery.Where(thing => thing.IsTree))
            AddWood(woods, relief, (int)(tree.place.X * scale), (int)(tree.place.Y * scale));
        return woods;
    }

    private static void AddWood(float[] woods, Relief relief, int x, int y)
    {
        for (var j = Math.Max(0, y - WoodReach); j < Math.Min(relief.Height, y + WoodReach); j++)
            for (var i = Math.Max(0, x - WoodReach); i < Math.Min(relief.Width, x + WoodReach); i++)
            {
                var nearness = MathF.Max(0, 1 - ((i - x) * (i - x) + (j - y) * (j - y)) / (float)(WoodReach * WoodReach));
                woods[j * relief.Width + i] = MathF.Min(1, woods[j * relief.Width + i] + 0.8f * nearness * nearness);
            }
    }
}
