using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Which provinces touch each other. The longest common border comes first: where the order decides a tie, troops go where
/// most land lies.
/// </summary>
public static class Neighbours
{
    public static int[][] Find(MapDrawing drawing)
    {
        var borders = Array.ConvertAll(drawing.Provinces, _ => new Dictionary<int, float>());
        var first = drawing.Provinces[0].id;
        for (var i = 0; i < drawing.Arcs.Length; i++)
            if (drawing.Sides[i] is { Right: > 0, Left: > 0 } sides)
            {
                Lengthen(borders[sides.Right - first], sides.Left, Length(drawing.Arcs[i]));
                Lengthen(borders[sides.Left - first], sides.Right, Length(drawing.Arcs[i]));
            }
        return Array.ConvertAll(borders, Sort);
    }

    private static int[] Sort(Dictionary<int, float> borders) =>
        [.. borders.OrderByDescending(border => border.Value).ThenBy(border => border.Key).Select(border => border.Key)];

    private static void Lengthen(Dictionary<int, float> borders, int neighbour, float length) =>
        borders[neighbour] = borders.GetValueOrDefault(neighbour) + length;

    private static float Length(Vector2[] arc) => arc.Zip(arc.Skip(1), Vector2.Distance).Sum();
}
