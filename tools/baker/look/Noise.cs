/*
 * Blends the slopes of the four lattice corners around a point, each with a direction hashed from
 * its column and row. There is no state, so equal input gives equal noise, also from parallel
 * painters.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Gradient noise from 0 to 1. Its lattice is rotated: one that follows the map's axes shows as a grid on even ground.</summary>
public static class Noise
{
    private const float Frequency = 0.7f;

    /// <summary>
    /// Rotates, then scales; a cell spans 1 / 0.7, or about 1.43, input units.
    /// </summary>
    private static readonly Matrix3x2 ToLattice = Matrix3x2.CreateRotation(0.55f) * Matrix3x2.CreateScale(Frequency);

    public static float At(float x, float y)
    {
        var place = Vector2.Transform(new Vector2(x, y), ToLattice);
        var column = (int)MathF.Floor(place.X);
        var row = (int)MathF.Floor(place.Y);
        var across = Ease(place.X - column);
        var down = Ease(place.Y - row);
        var north = float.Lerp(Ramp(column, row, place), Ramp(column + 1, row, place), across);
        var south = float.Lerp(Ramp(column, row + 1, place), Ramp(column + 1, row + 1, place), across);
        // The blend lies around zero, so it is stretched and centred on 0.5; the clamp catches the
        // peaks.
        return Math.Clamp(0.5f + 0.85f * float.Lerp(north, south, down), 0, 1);
    }

    private static float Ramp(int column, int row, Vector2 place)
    {
        var (sin, cos) = MathF.SinCos(2 * MathF.PI * Hash(column, row));
        return (place.X - column) * cos + (place.Y - row) * sin;
    }

    /// <summary>
    /// Flat at 0 and 1, so neighbouring cells join without a crease.
    /// </summary>
    private static float Ease(float part) => part * part * (3 - 2 * part);

    private static float Hash(int x, int y)
    {
        // Overflow is wanted here: wrapping mixes the bits.
        var mixed = unchecked((uint)(x * 374761393 + y * 668265263));
        return ((mixed ^ mixed >> 13) * 1274126177 >> 8 & 0xffff) / 65535f;
    }
}
