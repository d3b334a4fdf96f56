using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework;
using StbImageSharp;
using Pixel = System.Numerics.Vector4;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A bitmap with premultiplied alpha, so that resizing leaves no dark fringes. Resizing is on the path of a window's first opening.
/// </summary>
public sealed class Bitmap(int width, int height, Pixel[] pixels)
{
    public int Width => width;
    public int Height => height;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Bitmap Load(string path)
    {
        using var file = File.OpenRead(path);
        var image = ImageResult.FromStream(file, ColorComponents.RedGreenBlueAlpha);
        var pixels = new Pixel[image.Width * image.Height];
        var data = image.Data;
        for (var i = 0; i < pixels.Length; i++)
        {
            var alpha = data[4 * i + 3] / 255f;
            pixels[i] = new Pixel(data[4 * i], data[4 * i + 1], data[4 * i + 2], 255) * (alpha / 255);
        }
        return new Bitmap(image.Width, image.Height, pixels);
    }

    /// <summary>Pixels from a function of their place along the longer side.</summary>
    public static Bitmap Filled(int width, int height, Func<int, Pixel> pixel) =>
        new(width, height, [.. Enumerable.Range(0, width * height).Select(i => pixel(width > height ? i % width : i / width))]);

    public Color[] ToColors() => Array.ConvertAll(pixels, static pixel => new Color(pixel.X, pixel.Y, pixel.Z, pixel.W));

    /// <summary>The disabled look.</summary>
    public Bitmap ToGrey() => new(width, height, Array.ConvertAll(pixels, static pixel =>
    {
        var light = Pixel.Dot(pixel, new Pixel(0.15f, 0.3f, 0.05f, 0));
        return new Pixel(light, light, light, pixel.W);
    }));

    public Bitmap Resize(int newWidth, int newHeight)
    {
        if (newWidth == width && newHeight == height)
            return this;
        var narrow = Resample(pixels, width, height, newWidth);
        return new Bitmap(newWidth, newHeight, Resample(narrow, height, newWidth, newHeight));
    }

    /// <summary>Resizes the rows and returns them as columns; two calls resize both ways.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Pixel[] Resample(Pixel[] source, int length, int lines, int newLength)
    {
        var result = new Pixel[newLength * lines];
        var step = (float)length / newLength;
        for (var target = 0; target < newLength; target++)
        {
            var (first, weights) = Weights((target + 0.5f) * step, Math.Max(1, step));
            for (var line = 0; line < lines; line++)
            {
                var sum = Pixel.Zero;
                for (var i = 0; i < weights.Length; i++)
                    sum += source[line * length + Math.Clamp(first + i, 0, length - 1)] * weights[i];
                result[target * lines + line] = Pixel.Clamp(sum, Pixel.Zero, Pixel.One);
            }
        }
        return result;
    }

    private static (int First, float[] Weights) Weights(float centre, float reach)
    {
        var first = (int)MathF.Round(centre - 2 * reach);
        var weights = new float[(int)MathF.Round(centre + 2 * reach) - first];
        for (var i = 0; i < weights.Length; i++)
            weights[i] = Weight((first + i + 0.5f - centre) / reach);
        var total = weights.Sum();
        return (first, Array.ConvertAll(weights, weight => weight / total));
    }

    /// <summary>Catmull-Rom: sharp at half size, and it keeps straight edges straight.</summary>
    private static float Weight(float x)
    {
        x = Math.Abs(x);
        if (x < 1)
            return (1.5f * x - 2.5f) * x * x + 1;
        return x < 2 ? ((-0.5f * x + 2.5f) * x - 4) * x + 2 : 0;
    }
}
