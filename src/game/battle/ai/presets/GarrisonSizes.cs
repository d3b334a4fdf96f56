namespace MapRoom.Ai;

/// <summary>The fighting units that a preset keeps in important provinces behind the front.</summary>
public readonly record struct GarrisonSizes(int keyProvince, int ownCapital)
{
    /// <summary>Two numbers: "3,8".</summary>
    public static GarrisonSizes Parse(string text) => text.Split(',') is [var keyProvince, var ownCapital]
        ? new GarrisonSizes(ParseSize(keyProvince), ParseSize(ownCapital))
        : throw new FormatException($"'{text}' must hold the garrisons of key provinces and of the own capital, joined by a comma.");

    private static int ParseSize(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
