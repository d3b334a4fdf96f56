/*
 * Computes pixels row by row in parallel into one RGB buffer, then encodes it in memory. Colours
 * are vectors from 0 to 1, which is also what the hex parser returns.
 */
using System.Numerics;
using StbImageWriteSharp;

namespace MapRoom.Baker;

/// <summary>Computes an image pixel by pixel and encodes it as JPEG.</summary>
public static class Picture
{
    private const int Quality = 92;

    /// <summary>Colours run from 0 to 1.</summary>
    public static byte[] Paint(int width, int height, Func<int, int, Vector3> colourAt)
    {
        var pixels = new byte[width * height * 3];
        // Rows run on several threads, so colourAt must bear concurrent calls. Each row writes
        // only its own bytes, which needs no lock.
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var colour = Vector3.Clamp(colourAt(x, y), Vector3.Zero, Vector3.One) * byte.MaxValue;
                for (var channel = 0; channel < 3; channel++)
                    pixels[(y * width + x) * 3 + channel] = (byte)MathF.Round(colour[channel]);
            }
        });
        var file = new MemoryStream();
        new ImageWriter().WriteJpg(pixels, width, height, ColorComponents.RedGreenBlue, file, Quality);
        return file.ToArray();
    }

    /// <summary>A colour such as #cfcfa3.</summary>
    public static Vector3 Ink(string hex)
    {
        // For #cfcfa3 the bytes are 207, 207 and 163, which gives about 0.81, 0.81 and 0.64.
        var number = Convert.ToInt32(hex[1..], 16);
        return new Vector3(number >> 16, number >> 8 & 0xff, number & 0xff) / byte.MaxValue;
    }
}
