using System.Numerics;
using MapRoom.World;

namespace MapRoom.Baker;

/// <summary>Bakes what the rules of a battle know of the map.</summary>
public sealed class ProvincesFile : IBakedFile
{
    public string Name => "provinces.bin";

    public void Bake(MapDrawing drawing, HandDrawing lines, ArrayWriter file)
    {
        var space = new MapSpace(drawing);
        var corners = new Terrain(drawing, space).Bake();
        var places = new ObjectPlaces(space, new TerrainHeights(new MapGeneralConfig(drawing.Width, drawing.Height), Terrain.Columns, corners));
        file.Add<int>([drawing.Width, drawing.Height]);
        file.Add<BakedProvince>([.. drawing.Provinces.Select(province => new BakedProvince(province.id, false, province.sea, RectOf(province, lines), places.Of(province)))]);
        file.AddRows(Neighbours.Find(drawing));
        file.AddRows(Segments.Cut(drawing, space));
        file.AddRows(TouchGrid.Paint(drawing, lines.Borders));
        file.Add<int>([Terrain.Columns]);
        file.Add<float>(corners);
    }

    private static MapRect RectOf(DrawnProvince province, HandDrawing lines)
    {
        var points = province.rings.SelectMany(ring => MapDrawing.Ring(ring, lines.Borders)).ToArray();
        var (least, most) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        return new MapRect(least.X, least.Y, most.X - least.X, most.Y - least.Y);
    }
}
