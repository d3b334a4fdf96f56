using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Makes the terrain's heights from the relief. Around each province's troops the ground is levelled: on a slope their base
/// would stand on its lowest edge like a pillar.
/// </summary>
public static class Terrain
{
    private const int Columns = 512, TaperedSquares = 3;
    private const float HighestGround = 1.5f; // world units
    private const float LevelRadius = 0.5f, SlopeRadius = 1.1f; // of a base, with room around it; and where the relief is itself again

    public static TerrainHeights Bake(MapDrawing drawing, MapSpace space)
    {
        var relief = new Relief(drawing);
        var square = relief.Width / Columns;
        var corners = new float[(Columns + 1) * (relief.Height / square + 1)];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = HighestGround / byte.MaxValue * relief.At(i % (Columns + 1) * square, i / (Columns + 1) * square);
        foreach (var province in drawing.Provinces.Where(province => !province.sea))
            Level(corners, space.ToWorld(province.troops), PlaceOf);
        for (var i = 0; i < corners.Length; i++)
            corners[i] *= Taper(i % (Columns + 1), Columns) * Taper(i / (Columns + 1), relief.Height / square);
        return new TerrainHeights(new MapGeneralConfig(drawing.Width, drawing.Height), Columns, corners);

        Vector2 PlaceOf(int corner) => space.ToWorld(new Vector2(corner % (Columns + 1), corner / (Columns + 1)) * drawing.Width / Columns);
    }

    /// <summary>The relief sinks to the paper at the map's edge, so that the frame is a straight line.</summary>
    private static float Taper(int corner, int squares) => MathF.Min(1, (float)Math.Min(corner, squares - corner) / TaperedSquares);

    private static void Level(float[] corners, Vector2 middle, Func<int, Vector2> placeOf)
    {
        var around = Enumerable.Range(0, corners.Length)
            .Select(i => (Corner: i, Distance: Vector2.Distance(placeOf(i), middle)))
            .Where(corner => corner.Distance < SlopeRadius).ToArray();
        var level = around.Where(corner => corner.Distance < LevelRadius).Average(corner => corners[corner.Corner]);
        foreach (var (corner, distance) in around)
            corners[corner] = float.Lerp(level, corners[corner], Math.Clamp((distance - LevelRadius) / (SlopeRadius - LevelRadius), 0, 1));
    }
}
