/*
 * Turns the loaded map pictures into textures and paints a grain texture from noise. The
 * constructor does the whole job: it mixes or packs pixel arrays on the CPU and hands them to
 * Make, which uploads them. The grain is computed row by row in parallel, where PaintGrainRow asks
 * Mix for two channels, Mix sums three layers of Wave, and Wave blends values from Hash. The
 * textures belong to this object and live until Dispose.
 */
using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>The static textures of land and sea.</summary>
public sealed class GroundTextures : IDisposable
{
    private const int GrainSize = 256;

    public GroundTextures(GraphicsDevice device, MapPictureData data)
    {
        Paper = Make(device, data.paper.Width, MixPaper(data.paper, data.light));
        Sea = Make(device, data.sea.Width, data.sea.Pixels);
        Grain = Make(device, GrainSize, PaintGrain());
        Coast = Make(device, data.coast.width, CoastTexels.Pack(data.coast.distances, data.woods.Pixels));
    }

    /// <summary>Terrain colour, with the hillshade in alpha.</summary>
    public Texture2D Paper { get; }
    public Texture2D Sea { get; }

    /// <summary>Distance to the coast in map pixels, land positive, and the woods, packed by <see cref="CoastTexels"/>.</summary>
    public Texture2D Coast { get; }

    /// <summary>A tiling detail texture: brightness in red, bumps in green.</summary>
    public Texture2D Grain { get; }

    public void Dispose()
    {
        Paper.Dispose();
        Sea.Dispose();
        Coast.Dispose();
        Grain.Dispose();
    }

    private static Texture2D Make(GraphicsDevice device, int width, Color[] pixels)
    {
        // The height follows from the pixel count, so the array must hold whole rows: 512 pixels
        // at a width of 256 make 2 rows.
        var texture = new Texture2D(device, width, pixels.Length / width);
        texture.SetData(pixels);
        return texture;
    }

    private static Color[] MixPaper(PixelPicture paper, PixelPicture light)
    {
        var pixels = new Color[paper.Pixels.Length];
        // Both pictures are read with one index, so the light must have the paper's width and at
        // least as many pixels.
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = paper.Pixels[i] with { A = light.Pixels[i].R };
        return pixels;
    }

    /// <summary>Three octaves of value noise that wrap, so the texture tiles without a seam.</summary>
    private static Color[] PaintGrain()
    {
        var pixels = new Color[GrainSize * GrainSize];
        // Rows can be painted at the same time because each writes only its own stretch of the
        // array and Hash keeps no state.
        Parallel.For(0, GrainSize, y => PaintGrainRow(pixels, y));
        return pixels;
    }

    /// <summary>Loading is over before tiered compilation would optimise this loop.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void PaintGrainRow(Color[] pixels, int y)
    {
        for (var x = 0; x < GrainSize; x++)
            pixels[y * GrainSize + x] = new Color(Mix(x, y, seed: 0), Mix(x, y, seed: 5), 0f);
    }

    /// <summary>
    /// The weights add up to 1, so the sum stays within 0 to 1 like its parts. The seeds run to
    /// seed + 2, which is why the two channels start at 0 and 5: they share no layer.
    /// </summary>
    private static float Mix(int x, int y, int seed) =>
        0.5f * Wave(x, y, length: 16, seed) + 0.3f * Wave(x, y, length: 8, seed + 1) + 0.2f * Wave(x, y, length: 3, seed + 2);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float Wave(int x, int y, int length, int seed)
    {
        // The number of lattice points before the pattern repeats. For length 16 it is 16: x = 255
        // lies in column 15, whose right neighbour 16 % 16 is column 0 again, where the next tile
        // begins.
        var count = GrainSize / length;
        var column = x / length;
        var row = y / length;
        var right = (float)(x % length) / length;
        var down = (float)(y % length) / length;
        // Smoothing makes the slope zero at the lattice points, which would otherwise show as
        // creases. A quarter of the way becomes 0.0625 * 2.5 = 0.156, and one half stays one half.
        right = right * right * (3 - 2 * right);
        down = down * down * (3 - 2 * down);
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        float At(int i, int j) => Hash((column + i) % count, (row + j) % count, seed);
        return float.Lerp(float.Lerp(At(0, 0), At(1, 0), right), float.Lerp(At(0, 1), At(1, 1), right), down);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Hash(int x, int y, int seed)
    {
        // The products overflow on purpose; unchecked lets them wrap even where the build checks
        // arithmetic.
        var number = unchecked((uint)(x * 374761393 + y * 668265263 + seed * 974711));
        // The shift binds tighter than the xor, so the high bits are folded into the low ones
        // before the multiplication. Sixteen bits of the result are kept and divided by 65535,
        // which gives 0 to 1 with both ends included.
        return ((number ^ number >> 13) * 1274126177 >> 8 & 0xffff) / 65535f;
    }
}
