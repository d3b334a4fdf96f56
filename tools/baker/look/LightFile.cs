using System.Numerics;

namespace MapRoom.Baker;

/// <summary>The light on the relief, from the upper left; middle grey is level ground.</summary>
public sealed class LightFile(string map) : IBakedFile
{
    public string Name => $"map/{map}/light.jpg";

    public byte[] Bake(MapPlan plan)
    {
        var relief = new Relief(plan.Drawing);
        return Picture.Paint(relief.Width, relief.Height, (x, y) =>
        {
            // Ground that rises towards the lower right is turned to the light.
            var rise = 0.75f * (relief.At(x + 1, y) - relief.At(x - 1, y)) + relief.At(x, y + 1) - relief.At(x, y - 1);
            var slope = 0.04f * rise + 0.12f * CreaseAt(x, y);
            return new Vector3(0.5f + 0.34f * slope / (1 + 0.8f * MathF.Abs(slope)));
        });
    }

    /// <summary>Paper is never quite smooth.</summary>
    private static float CreaseAt(int x, int y) =>
        Noise.At(x / 7f + 1, y / 7f + 1) - Noise.At(x / 7f, y / 7f)
        + 0.5f * (Noise.At(x / 2.5f + 0.6f, y / 2.5f + 0.6f) - Noise.At(x / 2.5f, y / 2.5f));
}
