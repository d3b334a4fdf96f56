namespace MapRoom.Ai;

/// <summary>The probability that a task acts, for each range of superiority.</summary>
public sealed record SuperiorityChances(IReadOnlyList<SuperiorityRange> ranges, IReadOnlyList<int> probabilities)
{
    /// <summary>The minimum superiority at which the task acts.</summary>
    public float bottom => ranges[0].lowerBound;

    /// <summary>The superiority that a task gathers units for.</summary>
    public float top => ranges[^1].lowerBound;

    /// <summary>In percent. A superiority outside all ranges always acts.</summary>
    public int GetProbability(float superiority)
    {
        for (var i = 0; i < ranges.Count; i++)
            if (ranges[i].Contains(superiority))
                return probabilities[i];
        return 100;
    }

    /// <summary>Ranges, a semicolon, one chance for each range: "60:100,100:;20,80". The last range may be open.</summary>
    public static SuperiorityChances Parse(string text)
    {
        var parts = text.Split(';');
        if (parts.Length < 2)
            throw new FormatException($"'{text}' has no chances: add them after the ranges, separated by a semicolon.");
        var ranges = Array.ConvertAll(parts[0].Split(','), ParseRange);
        var probabilities = Array.ConvertAll(parts[1].Split(','), chance => int.Parse(chance, CultureInfo.InvariantCulture));
        return ranges.Length <= probabilities.Length
            ? new SuperiorityChances(ranges, probabilities)
            : throw new FormatException($"'{text}' has {ranges.Length} ranges but only {probabilities.Length} chances.");
    }

    private static SuperiorityRange ParseRange(string text)
    {
        var bounds = text.Split(':');
        if (bounds.Length < 2)
            throw new FormatException($"The range '{text}' needs a colon after its lower bound.");
        return new SuperiorityRange(ParseBound(bounds[0]), bounds[1] == "" ? float.MaxValue : ParseBound(bounds[1]));
    }

    private static float ParseBound(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
