using StbImageSharp;

namespace MapRoom.Baker;

/// <summary>The drawn heights, 0 to 255. Eight bits of height make terraces; a mean over some pixels hides them.</summary>
public sealed class Relief(MapDrawing drawing)
{
    private readonly ImageResult _picture =
        ImageResult.FromMemory(File.ReadAllBytes(Path.Combine(drawing.Folder, "relief.png")), ColorComponents.Grey);

    public int Width => _picture.Width;
    public int Height => _picture.Height;

    /// <summary>Only a 3 x 3 binomial blur: the hillshade needs the valleys that the terrain mesh is too coarse for.</summary>
    public float FineAt(int x, int y)
    {
        var sum = 0;
        for (var j = -1; j <= 1; j++)
            for (var i = -1; i <= 1; i++)
                sum += (2 - i * i) * (2 - j * j) * PixelAt(x + i, y + j);
        return sum / 16f;
    }

    public float At(int x, int y)
    {
        var sum = 0;
        var count = 0;
        for (var j = Math.Max(0, y - 2); j <= Math.Min(Height - 1, y + 2); j += 2)
            for (var i = Math.Max(0, x - 2); i <= Math.Min(Width - 1, x + 2); i++, count++)
                sum += _picture.Data[j * Width + i];
        return (float)sum / count;
    }

    private int PixelAt(int x, int y) => _picture.Data[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];
}
