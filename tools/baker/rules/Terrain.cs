using System.Numerics;
using MapRoom.World;
using StbImageSharp;

namespace MapRoom.Baker;

/// <summary>
/// Makes the terrain's heights from the relief. Around each province's troops the ground is levelled: on a slope their base
/// would stand on its lowest edge like a pillar.
/// </summary>
public sealed class Terrain(MapDrawing drawing, MapSpace space)
{
    public const int Columns = 512;
    private const float HighestGround = 1.5f; // world units
    private const float LevelRadius = 0.5f, SlopeRadius = 1.1f; // of a base, with room around it; and where the relief is itself again

    public float[] Bake()
    {
        var relief = ImageResult.FromMemory(File.ReadAllBytes(Path.Combine(drawing.Folder, "relief.png")), ColorComponents.Grey);
        var rows = Columns * drawing.Height / drawing.Width;
        var corners = new float[(Columns + 1) * (rows + 1)];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = HeightAt(relief, i % (Columns + 1) * relief.Width / Columns, i / (Columns + 1) * relief.Height / rows);
        foreach (var province in drawing.Provinces.Where(province => !province.sea))
            Level(corners, space.ToWorld(province.troops));
        return corners;
    }

    /// <summary>The mean over some pixels: eight bits of height would make terraces.</summary>
    private static float HeightAt(ImageResult relief, int x, int y)
    {
        var (sum, count) = (0, 0);
        for (var j = Math.Max(0, y - 2); j < Math.Min(relief.Height, y + 2); j++)
            for (var i = Math.Max(0, x - 2); i < Math.Min(relief.Width, x + 2); i++, count++)
                sum += relief.Data[j * relief.Width + i];
        return HighestGround * sum / count / byte.MaxValue;
    }

    private void Level(float[] corners, Vector2 middle)
    {
        var around = Enumerable.Range(0, corners.Length)
            .Select(i => (Corner: i, Distance: Vector2.Distance(PlaceOf(i), middle)))
            .Where(corner => corner.Distance < SlopeRadius).ToArray();
        var level = around.Where(corner => corner.Distance < LevelRadius).Average(corner => corners[corner.Corner]);
        foreach (var (corner, distance) in around)
            corners[corner] = float.Lerp(level, corners[corner], Math.Clamp((distance - LevelRadius) / (SlopeRadius - LevelRadius), 0, 1));
    }

    private Vector2 PlaceOf(int corner) => space.ToWorld(new Vector2(corner % (Columns + 1), corner / (Columns + 1)) * drawing.Width / Columns);
}
