/*
 * Reads a grey picture of depths, in which higher values are deeper, and blends two inks by it.
 */
using System.Numerics;
using StbImageSharp;

namespace MapRoom.Baker;

/// <summary>Prints the water, darker where it is deep.</summary>
public sealed class SeaFile(string map) : IBakedFile
{
    private const float Shallow = 20, Deep = 160;
    private static readonly Vector3 ShallowInk = Picture.Ink("#a9bcbb"), DeepInk = Picture.Ink("#93abae");

    public string Name => $"map/{map}/sea.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var depths = ImageResult.FromMemory(File.ReadAllBytes(Path.Combine(plan.Drawing.Folder, "sea_depth.png")), ColorComponents.Grey);
        // Grey 90 gives (90 - 20) / 140 = 0.5, an even mix; values outside 20 to 160 take the
        // nearer ink unmixed.
        return Picture.Paint(depths.Width, depths.Height, (x, y) =>
            Vector3.Lerp(ShallowInk, DeepInk, Math.Clamp((depths.Data[y * depths.Width + x] - Shallow) / (Deep - Shallow), 0, 1)));
    }
}
