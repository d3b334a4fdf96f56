using System.Numerics;

namespace MapRoom.Baker;

/// <summary>The hillshade, lit from the upper left; middle grey is level ground.</summary>
public sealed class LightFile(string map) : IBakedFile
{
    private const float Roughness = 0.2f;

    public string Name => $"map/{map}/light.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        var heights = new float[relief.Width * relief.Height];
        for (var y = 0; y < relief.Height; y++)
            for (var x = 0; x < relief.Width; x++)
                heights[y * relief.Width + x] = relief.FineAt(x, y) * (1 + Roughness * RidgeAt(x, y));
        return Picture.Paint(relief.Width, relief.Height, (x, y) =>
        {
            // Ground that rises towards the lower right is turned to the light.
            var rise = 0.75f * (At(x + 1, y) - At(x - 1, y)) + At(x, y + 1) - At(x, y - 1);
            var slope = 0.045f * rise + 0.05f * CreaseAt(x, y);
            return new Vector3(0.5f + 0.34f * slope / (1 + 0.8f * MathF.Abs(slope)));
        });

        float At(int x, int y) => heights[Math.Clamp(y, 0, relief.Height - 1) * relief.Width + Math.Clamp(x, 0, relief.Width - 1)];
    }

    /// <summary>The drawn heights are soft; mountains need edges, the more the higher they are.</summary>
    private static float RidgeAt(int x, int y) =>
        Ridge(x / 26f, y / 26f) + 0.5f * Ridge(x / 12f + 40, y / 12f) + 0.25f * Ridge(x / 6f, y / 6f + 90);

    private static float Ridge(float x, float y) => 1 - MathF.Abs(2 * Noise.At(x, y) - 1);

    /// <summary>Paper is never quite smooth.</summary>
    private static float CreaseAt(int x, int y) =>
        Noise.At(x / 7f + 1, y / 7f + 1) - Noise.At(x / 7f, y / 7f)
        + 0.5f * (Noise.At(x / 2.5f + 0.6f, y / 2.5f + 0.6f) - Noise.At(x / 2.5f, y / 2.5f));
}
