using System.Drawing;

namespace MapRoom.Tests.Kit;

/// <summary>A screenshot of the display.</summary>
public sealed class Snapshot(int width, int height, int[] pixels)
{
    private const int Tolerance = 24, FineTolerance = 8;

    private readonly int[] _pixels = pixels;

    /// <summary>The fraction of an area, from 0 to 1, whose colour is close to this one.</summary>
    public float ShareOf(Color colour, Rectangle area) =>
        (float)Count(area, pixel => AreAlike(_pixels[pixel], colour.ToArgb())) / (area.Width * area.Height);

    /// <summary>The pixels of an area that have a colour like this one, and had another in an earlier picture.</summary>
    public int CountNew(Color colour, Rectangle area, Snapshot earlier) => Count(area, pixel =>
        AreAlike(_pixels[pixel], colour.ToArgb()) && !AreAlike(earlier._pixels[pixel], colour.ToArgb()));

    /// <summary>The fraction of all pixels that differ from another picture, be it only in their shade.</summary>
    public float ShareUnlike(Snapshot other) =>
        (float)Count(new Rectangle(0, 0, width, height), pixel => !AreAlike(_pixels[pixel], other._pixels[pixel], FineTolerance))
            / _pixels.Length;

    private int Count(Rectangle area, Func<int, bool> isWanted)
    {
        var count = 0;
        for (var y = Math.Max(0, area.Top); y < Math.Min(height, area.Bottom); y++)
            for (var x = Math.Max(0, area.Left); x < Math.Min(width, area.Right); x++)
                count += isWanted(y * width + x) ? 1 : 0;
        return count;
    }

    private static bool AreAlike(int one, int other, int tolerance = Tolerance)
    {
        var first = Color.FromArgb(one);
        var second = Color.FromArgb(other);
        return Math.Abs(first.R - second.R) < tolerance && Math.Abs(first.G - second.G) < tolerance
            && Math.Abs(first.B - second.B) < tolerance;
    }
}
