/*
 * Checks that reported map changes are gathered for each piece and painted once, in LateUpdate.
 * MapView connects the stub changer with the land and the water, Report raises the change event
 * with a pool of rects, and the repaint events are written down as text. Nothing is painted until
 * LateUpdate runs.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class MapPiecesTests
{
    private static readonly MapRect West = new(10, 20, 30, 40), East = new(500, 100, 200, 100);

    [Fact]
    public void One_painting_a_frame_covers_all_changes_of_a_piece()
    {
        var map = SmallMap.Create();
        var land = new MapTerrain(map.general, map.provinces);
        var water = new WaterSurface(map.general, map.provinces);
        var changer = new Stub<IMapViewChanger>();
        // The view is needed only for the connections it makes, so no variable keeps it.
        _ = new MapView(land, water, [changer.Object]);
        var painted = new List<string>();
        land.OnRepaintRequired += rect => painted.Add($"land {rect.x} {rect.y} {rect.width} {rect.height}");
        water.OnRepaintRequired += rect => painted.Add($"water {rect.x} {rect.y} {rect.width} {rect.height}");

        Report(changer, new ChangedMapRect(Place.RedPort, West));
        Report(changer, new ChangedMapRect(Place.BluePort, East)); // 600 x 300 pixels: cut at the map's edge
        // The rects join to x 10 to 700 and y 20 to 200; cut at 600 that is 590 by 180. The second
        // round finds nothing left to paint, and the water stays untouched.
        foreach (var piece in new Map3DPiece[] { land, water, land, water })
            piece.LateUpdate(0);
        Assert.Equal(["land 10 20 590 180"], painted);

        // A change at sea and one without a province, -1, together reach both pieces, each painted
        // once.
        Report(changer, new ChangedMapRect(Place.WestSea, West), new ChangedMapRect(-1, West));
        foreach (var piece in new Map3DPiece[] { land, water })
            piece.LateUpdate(0);
        Assert.Equal(["land 10 20 30 40", "water 10 20 30 40"], painted.Skip(1));
    }

    private static void Report(Stub<IMapViewChanger> changer, params ChangedMapRect[] rects)
    {
        var pool = new EntitiesPool<ChangedMapRect>(rects.Length);
        foreach (var rect in rects)
            pool.AddEntity(rect);
        changer.Raise(nameof(IMapViewChanger.OnMapViewChanged), pool);
    }
}
