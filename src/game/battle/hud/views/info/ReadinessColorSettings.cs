namespace MapRoom.Hud;

/// <summary>The colour of a readiness up to this one.</summary>
internal sealed record ReadinessColorSettings(float maxReadiness, Tone color)
{
    /// <summary>Written as "33 Foe".</summary>
    public static ReadinessColorSettings Parse(string text)
    {
        var parts = text.Split(' ');
        return new ReadinessColorSettings(float.Parse(parts[0], CultureInfo.InvariantCulture), Enum.Parse<Tone>(parts[1]));
    }
}
