namespace MapRoom.World;

/// <summary>Rounds a whole number after bonuses. In single precision 100 + 20 % is slightly above 120, which must not become 121.</summary>
public static class BonusRounding
{
    public static int Up(float value) => (int)(IsAsGoodAsWhole(value) ? MathF.Round(value) : MathF.Ceiling(value));

    public static int Down(float value) => (int)(IsAsGoodAsWhole(value) ? MathF.Round(value) : MathF.Floor(value));

    private static bool IsAsGoodAsWhole(float value) =>
        MathF.Abs(value - MathF.Round(value)) <= MathF.Max(0.001f, 2e-7f * MathF.Abs(value));
}
