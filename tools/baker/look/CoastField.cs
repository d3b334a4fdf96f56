using System.Numerics;

namespace MapRoom.Baker;

/// <summary>
/// The coast's signed distance field (SDF), land positive, from the north-west corner. The shaders derive from it a sharp
/// coast and the lines that follow it, at every zoom. The distances are exact, as each texel remembers its nearest piece of coast.
/// </summary>
public sealed class CoastField
{
    public const int Width = 2048;
    private const float LandReach = 55, WaterReach = 120; // map pixels

    private readonly int _height;
    private readonly float _step;
    private readonly List<(Vector2 Start, Vector2 End)> _coast = []; // land to the right
    private readonly float[] _distances;

    private CoastField(MapDrawing drawing, HandDrawing lines)
    {
        _height = Width * drawing.Height / drawing.Width;
        _step = (float)drawing.Width / Width;
        _distances = new float[Width * _height];
        for (var i = 0; i < lines.Borders.Length; i++)
            if (drawing.Sides[i] is { Right: > 0, Left: > 0 } sides && drawing.IsLand(sides.Right) != drawing.IsLand(sides.Left))
                AddLine(drawing.IsLand(sides.Right) ? lines.Borders[i] : [.. lines.Borders[i].Reverse()]);
        foreach (var lake in lines.Lakes)
            AddLine([.. lake.Reverse()]);
    }

    public static float[] Measure(MapDrawing drawing, HandDrawing lines)
    {
        var field = new CoastField(drawing, lines);
        Array.Fill(field._distances, WaterReach);
        var land = field.FindLand();
        field.Spread(land);
        for (var i = 0; i < land.Length; i++)
            if (!land[i])
                field._distances[i] *= -1;
        return field._distances;
    }

    private void AddLine(Vector2[] line)
    {
        for (var i = 1; i < line.Length; i++)
            _coast.Add((line[i - 1], line[i]));
    }

    /// <summary>A scanline fill.</summary>
    private bool[] FindLand()
    {
        var crossings = new List<(float X, bool IsSeaEast)>[_height];
        for (var row = 0; row < _height; row++)
            crossings[row] = [];
        foreach (var (start, end) in _coast)
            for (var row = Math.Max(0, Texel(MathF.Min(start.Y, end.Y))); row < _height && Middle(row) < MathF.Max(start.Y, end.Y); row++)
                if (start.Y <= Middle(row) != end.Y <= Middle(row))
                    crossings[row].Add((MathF.Round(start.X + (end.X - start.X) * (Middle(row) - start.Y) / (end.Y - start.Y), 2),
                        end.Y > start.Y));
        return [.. crossings.SelectMany(FillRow)];
    }

    /// <summary>Counts the shores: at the tip of a cape two of them lie at one place, and the way onto the land comes first.</summary>
    private bool[] FillRow(List<(float X, bool IsSeaEast)> crossings)
    {
        crossings.Sort();
        var row = new bool[Width];
        var lands = LandsAtStart(crossings);
        var next = 0;
        for (var x = 0; x < Width; x++)
        {
            while (next < crossings.Count && crossings[next].X <= Middle(x))
                lands += crossings[next++].IsSeaEast ? -1 : 1;
            row[x] = lands > 0;
        }
        return row;
    }

    private static int LandsAtStart(List<(float X, bool IsSeaEast)> crossings)
    {
        var lands = 0;
        var fewest = 0;
        foreach (var (_, isSeaEast) in crossings)
            fewest = Math.Min(fewest, lands += isSeaEast ? -1 : 1);
        return -fewest;
    }

    /// <summary>A flood fill: each texel offers its nearest segment to its neighbours until no distance improves.</summary>
    private void Spread(bool[] land)
    {
        var nearest = new int[land.Length];
        var open = new Queue<int>();
        for (var i = 0; i < _coast.Count; i++)
            Offer(Texel(_coast[i].Start.X), Texel(_coast[i].Start.Y), i);
        while (open.TryDequeue(out var texel))
            for (var i = 0; i < 9; i++)
                Offer(texel % Width + i % 3 - 1, texel / Width + i / 3 - 1, nearest[texel]);

        void Offer(int x, int y, int piece)
        {
            var texel = y * Width + x;
            if ((uint)x >= Width || (uint)y >= _height)
                return;
            var distance = Lines.DistanceTo(_coast[piece].Start, _coast[piece].End, new Vector2(Middle(x), Middle(y)));
            if (distance >= _distances[texel] || (land[texel] && distance > LandReach))
                return;
            _distances[texel] = distance;
            nearest[texel] = piece;
            open.Enqueue(texel);
        }
    }

    private float Middle(int texel) => (texel + 0.5f) * _step;

    private int Texel(float pixel) => (int)(pixel / _step);
}
