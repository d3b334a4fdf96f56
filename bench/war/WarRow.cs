namespace MapRoom.Bench;

/// <summary>One row of the table. A row without a target is informational.</summary>
internal sealed record WarRow(string Name, string Value, string Wanted = "", bool IsKept = true)
{
    public static WarRow Between(string name, double value, double least, double most) =>
        new(name, $"{value:0.0}", least > 0 ? $"{least} to {most}" : $"at most {most}", value >= least && value <= most);

    /// <summary>In how many of the wars something was so; the bounds are of ten wars.</summary>
    public static WarRow Share(string name, IReadOnlyCollection<bool> wars, int least, int most = 10)
    {
        var count = wars.Count(isSo => isSo);
        var wanted = most == 10 ? $"at least {least} of 10" : $"{least} to {most} of 10";
        return new WarRow(name, $"{count} of {wars.Count}", wanted, count * 10 >= least * wars.Count && count * 10 <= most * wars.Count);
    }

    /// <summary>Like <see cref="Share"/>, for what should be rare but does happen.</summary>
    public static WarRow Sometimes(string name, IReadOnlyCollection<bool> wars, int most)
    {
        var row = Share(name, wars, least: 0, most);
        return row with { Wanted = $"some, at most {most} of 10", IsKept = row.IsKept && wars.Contains(true) };
    }

    public override string ToString() =>
        $"{(Wanted == "" ? "" : IsKept ? "kept" : "MISSED"),-6}  {Name,-60} {Value,10}  {Wanted}".TrimEnd();
}
