namespace MapRoom.Baker;

/// <summary>Soft irregularity from 0 to 1 that depends on the place alone.</summary>
public static class Noise
{
    public static float At(float x, float y)
    {
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (across, down) = (Ease(x - column), Ease(y - row));
        return float.Lerp(
            float.Lerp(Hash(column, row), Hash(column + 1, row), across),
            float.Lerp(Hash(column, row + 1), Hash(column + 1, row + 1), across),
            down);
    }

    private static float Ease(float part) => part * part * (3 - 2 * part);

    private static float Hash(int x, int y)
    {
        var mixed = unchecked((uint)(x * 374761393 + y * 668265263));
        return ((mixed ^ mixed >> 13) * 1274126177 >> 8 & 0xffff) / 65535f;
    }
}
