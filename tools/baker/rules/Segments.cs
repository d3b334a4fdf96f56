/*
 * Cuts each province's first ring into directed pieces, after simplifying all arcs once, so that
 * both sides of a border get the same points.
 */
namespace MapRoom.Baker;

/// <summary>The border of each province's mainland, with the neighbour behind each piece.</summary>
public static class Segments
{
    public static ProvinceSegment[][] Cut(MapDrawing drawing, MapSpace space)
    {
        var arcs = BorderSimplifier.Simplify(drawing);
        return Array.ConvertAll(drawing.Provinces,
            province => province.rings[0].SelectMany(arc => Cut(arc, arcs, drawing, space)).ToArray());
    }

    private static IEnumerable<ProvinceSegment> Cut(int arc, System.Numerics.Vector2[][] arcs, MapDrawing drawing, MapSpace space)
    {
        // An arc from 0 up is an index, with the neighbour on its left. A negative one is an arc
        // seen from its other side: -3 means arc 2, with the neighbour on its right.
        var behind = arc >= 0 ? drawing.Sides[arc].Left : drawing.Sides[-arc - 1].Right;
        var points = MapDrawing.Ring([arc], arcs).ConvertAll(space.ToPlane);
        return points.Zip(points.Skip(1), (start, end) => new ProvinceSegment(start, end, behind));
    }
}
