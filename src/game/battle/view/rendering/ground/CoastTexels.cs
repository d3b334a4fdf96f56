using Color = Microsoft.Xna.Framework.Color;
using Vector4 = System.Numerics.Vector4;

namespace MapRoom.BattleView;

/// <summary>
/// Packs the distance to the coast into 8-bit RGBA, since OpenGL 2.1 promises neither float nor one-channel red textures. Each
/// channel holds what the finer ones before it could not; the distance is their weighted sum, so linear filtering keeps it true.
/// </summary>
public static class CoastTexels
{
    private const int Zero = 128, MostSteps = 127;

    /// <summary>Map pixels for one step of each channel.</summary>
    public static readonly Vector4 Steps = new(1 / 32f, 1 / 12f, 1 / 4f, 1);

    public static Color[] Pack(Half[] distances)
    {
        var texels = new Color[distances.Length];
        Parallel.For(0, texels.Length, i => texels[i] = Pack((float)distances[i]));
        return texels;
    }

    private static Color Pack(float distance) =>
        new(Take(ref distance, Steps.X), Take(ref distance, Steps.Y), Take(ref distance, Steps.Z), Take(ref distance, Steps.W));

    private static int Take(ref float rest, float step)
    {
        var steps = Math.Clamp((int)MathF.Round(rest / step), -MostSteps, MostSteps);
        rest -= steps * step;
        return Zero + steps;
    }
}
