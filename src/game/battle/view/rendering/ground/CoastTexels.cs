using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Color = Microsoft.Xna.Framework.Color;
using Vector3 = System.Numerics.Vector3;

namespace MapRoom.BattleView;

/// <summary>
/// Packs the coast's signed distance field into 8-bit RGB, since OpenGL 2.1 promises neither float nor one-channel red textures. Each
/// channel holds what the finer ones before it could not; the distance is their weighted sum, so linear filtering keeps it true.
/// Alpha carries the woods, which saves the land shader a texture fetch.
/// </summary>
public static class CoastTexels
{
    private const int Zero = 128, MaxSteps = 127;

    /// <summary>Map pixels for one step of each channel.</summary>
    public static readonly Vector3 Steps = new(1 / 24f, 1 / 5f, 3 / 4f);

    public static Color[] Pack(Half[] distances, Color[] woods)
    {
        if (woods.Length != distances.Length)
            throw new InvalidDataException("The map's coast and woods differ in size; bake the map again");
        var texels = new Color[distances.Length];
        Parallel.ForEach(Partitioner.Create(0, texels.Length), range => PackRange(distances, woods, texels, range.Item1, range.Item2));
        return texels;
    }

    /// <summary>Loading is over before tiered compilation would optimise this loop.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void PackRange(Half[] distances, Color[] woods, Color[] texels, int start, int end)
    {
        for (var i = start; i < end; i++)
            texels[i] = Pack((float)distances[i], woods[i].R);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Color Pack(float distance, byte woods) =>
        new(Take(ref distance, Steps.X), Take(ref distance, Steps.Y), Take(ref distance, Steps.Z), (int)woods);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static int Take(ref float rest, float step)
    {
        var steps = Math.Clamp((int)MathF.Round(rest / step), -MaxSteps, MaxSteps);
        rest -= steps * step;
        return Zero + steps;
    }
}
