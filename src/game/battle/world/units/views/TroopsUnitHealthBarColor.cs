namespace MapRoom.World;

/// <summary>The colour of a unit's health within a band, both ends included.</summary>
internal sealed record TroopsUnitHealthBarColor(float minHealthLevel, float maxHealthLevel, Tone barColor)
{
    /// <summary>Written as "67 83 Warn".</summary>
    public static TroopsUnitHealthBarColor Parse(string text)
    {
        var parts = text.Split(' ');
        return new TroopsUnitHealthBarColor(
            float.Parse(parts[0], CultureInfo.InvariantCulture),
            float.Parse(parts[1], CultureInfo.InvariantCulture),
            Enum.Parse<Tone>(parts[2]));
    }
}
