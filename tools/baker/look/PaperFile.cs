/*
 * Looks up a colour for each pixel's smoothed height and varies its brightness with noise, by at
 * most 2.5 percent either way.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Prints the paper of the map: colours for low land, hills and mountains.</summary>
public sealed class PaperFile(string map) : IBakedFile
{
    /// <summary>
    /// Tones must ascend. The last lies above the greatest height, 255, so the search in InkAt ends
    /// before the array does.
    /// </summary>
    private static readonly (float Tone, Vector3 Ink)[] Kinds =
    [
        (0, Picture.Ink("#cfcfa3")), (6, Picture.Ink("#d6d2aa")), (26, Picture.Ink("#dfd6b4")),
        (80, Picture.Ink("#d8bd8c")), (170, Picture.Ink("#b58f63")), (256, Picture.Ink("#a98660")),
    ];

    public string Name => $"map/{map}/paper.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        return Picture.Paint(relief.Width, relief.Height, (x, y) => InkAt(relief.At(x, y)) * (0.975f + 0.05f * Noise.At(x / 30f, y / 30f)));
    }

    private static Vector3 InkAt(float tone)
    {
        var i = 0;
        while (Kinds[i + 1].Tone < tone)
            i++;
        // Tone 53 falls between 26 and 80 and mixes both inks by 27 / 54 = 0.5.
        return Vector3.Lerp(Kinds[i].Ink, Kinds[i + 1].Ink, (tone - Kinds[i].Tone) / (Kinds[i + 1].Tone - Kinds[i].Tone));
    }
}
