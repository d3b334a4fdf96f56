using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using StbImageSharp;

namespace MapRoom.Engine.Graphics;

/// <summary>Pixels in memory with premultiplied alpha.</summary>
public sealed record PixelPicture(int Width, int Height, Color[] Pixels)
{
    public static PixelPicture Read(byte[] file)
    {
        var image = ImageResult.FromMemory(file, ColorComponents.RedGreenBlueAlpha);
        if (image.SourceComp is ColorComponents.RedGreenBlue or ColorComponents.Grey)
            return new PixelPicture(image.Width, image.Height, MemoryMarshal.Cast<byte, Color>(image.Data).ToArray());
        var pixels = new Color[image.Width * image.Height];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = Color.FromNonPremultiplied(image.Data[4 * i], image.Data[4 * i + 1], image.Data[4 * i + 2], image.Data[4 * i + 3]);
        return new PixelPicture(image.Width, image.Height, pixels);
    }

    /// <summary>Downsamples by two, since there are no mipmaps and strong minification aliases.</summary>
    public PixelPicture Halve()
    {
        var pixels = new Color[Width / 2 * (Height / 2)];
        for (var i = 0; i < pixels.Length; i++)
        {
            var first = 2 * (i / (Width / 2) * Width + i % (Width / 2));
            pixels[i] =
                new Color((Pixels[first].ToVector4() + Pixels[first + 1].ToVector4() + Pixels[first + Width].ToVector4()
                    + Pixels[first + Width + 1].ToVector4()) / 4);
        }
        return new PixelPicture(Width / 2, Height / 2, pixels);
    }

    public PixelPicture ToGrey() => this with { Pixels = Array.ConvertAll(Pixels, ToGrey) };

    /// <summary>Alpha-composites another picture of the same size over this one.</summary>
    public PixelPicture Under(PixelPicture top)
    {
        var pixels = new Color[Pixels.Length];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = new Color(top.Pixels[i].ToVector4() + Pixels[i].ToVector4() * (1 - top.Pixels[i].A / 255f));
        return this with { Pixels = pixels };
    }

    /// <summary>Alpha lifts the dark end, or a red picture would turn nearly black. The result stays premultiplied.</summary>
    private static Color ToGrey(Color pixel)
    {
        var grey = (pixel.R + pixel.G + pixel.B + 2 * pixel.A) / 6;
        return new Color(grey, grey, grey, (int)pixel.A);
    }
}
