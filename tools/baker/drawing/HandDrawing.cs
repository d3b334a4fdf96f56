using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// Turns the drawing's straight pieces into lines that look drawn by hand. Rules use the drawing itself; what the player
/// sees and touches are these lines.
/// </summary>
public sealed class HandDrawing(MapDrawing drawing)
{
    private const float Waver = 2.2f, Exactness = 0.12f; // map pixels

    /// <summary>The lines of all borders, one for each arc of the drawing.</summary>
    public Vector2[][] Borders { get; } =
        [.. drawing.Arcs.Select((arc, i) => drawing.Sides[i] is { Right: > 0, Left: > 0 } ? Trace(arc, drawing) : arc)];

    public Vector2[][] Rivers { get; } =
        [.. drawing.Decor.rivers.SelectMany(river => river.lines).Select(line => Trace(MapDrawing.ToPoints(line), drawing))];

    /// <summary>The last point is the first one again.</summary>
    public Vector2[][] Lakes { get; } =
        [.. drawing.Decor.lakes.Select(lake =>
            Trace([.. MapDrawing.ToPoints(lake.ring), new Vector2(lake.ring[0], lake.ring[1])], drawing))];

    /// <summary>Rounds the corners and lets the line waver. The waver depends on the place alone, so lines that meet still meet.</summary>
    private static Vector2[] Trace(Vector2[] line, MapDrawing drawing)
    {
        for (var times = 0; times < 2 && line.Length > 2; times++)
            line = CutCorners(line);
        return Lines.Simplify(Array.ConvertAll(line, point => LiesOnFrame(point, drawing) ? point : point + WaverAt(point)), Exactness);
    }

    private static bool LiesOnFrame(Vector2 point, MapDrawing drawing) =>
        point.X <= 0 || point.Y <= 0 || point.X >= drawing.Width || point.Y >= drawing.Height;

    /// <summary>Both ends stay, so that neighbouring lines still meet.</summary>
    private static Vector2[] CutCorners(Vector2[] line)
    {
        List<Vector2> result = [line[0]];
        for (var i = 1; i < line.Length - 1; i++)
            result.AddRange([Vector2.Lerp(line[i], line[i - 1], 0.25f), Vector2.Lerp(line[i], line[i + 1], 0.25f)]);
        return [.. result, line[^1]];
    }

    private static Vector2 WaverAt(Vector2 point) => Waver * new Vector2(Wave(point.X, point.Y), Wave(point.Y + 700, point.X));

    private static float Wave(float x, float y) =>
        0.65f * MathF.Sin(x * 0.15f + 1.7f * MathF.Sin(y * 0.11f)) + 0.35f * MathF.Sin(x * 0.31f - y * 0.27f + 1.3f * MathF.Sin(y * 0.23f));
}
