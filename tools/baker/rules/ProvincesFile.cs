/*
 * Writes one map's province data into a single binary file. Bake puts every section into one
 * ArrayWriter in a fixed order, and whatever reads the file has to take them in that same order.
 * The rows of neighbours and segments follow drawing.Provinces, so a row belongs to a province by
 * position, not by id.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Bakes what the rules of a battle know of the map.</summary>
public sealed class ProvincesFile(string map) : IBakedFile
{
    public string Name => $"map/{map}/provinces.bin";

    public byte[] Bake(MapPlan plan)
    {
        var file = new ArrayWriter();
        var drawing = plan.Drawing;
        var lines = plan.Lines;
        file.Add<int>([drawing.Width, drawing.Height]);
        file.Add<BakedProvince>(Array.ConvertAll(drawing.Provinces, province =>
            new BakedProvince(province.id, neutral: false, province.sea, RectOf(province, lines), ObjectPlaces.Of(province, plan))));
        file.AddRows(Neighbours.Find(drawing));
        file.AddRows(Segments.Cut(drawing, plan.Space));
        file.AddRows(plan.Touch);
        file.Add<int>([plan.Heights.columns]);
        file.Add<float>(plan.Heights.corners);
        return file.ToBytes();
    }

    private static MapRect RectOf(DrawnProvince province, HandDrawing lines)
    {
        // All rings count here, not only the mainland. The rectangle keeps the units of the border
        // points, and Aggregate throws if there are none.
        var points = province.rings.SelectMany(ring => MapDrawing.Ring(ring, lines.Borders)).ToArray();
        var least = points.Aggregate(Vector2.Min);
        var most = points.Aggregate(Vector2.Max);
        return new MapRect(least.X, least.Y, most.X - least.X, most.Y - least.Y);
    }
}
