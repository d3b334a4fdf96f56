namespace MapRoom.Bench;

/// <summary>A performance budget and the value measured on this machine.</summary>
/// <param name="Work">CPU milliseconds, for values that other processes may have inflated.</param>
internal sealed record Figure(string Name, double Value, string Unit, double Limit, double? Work = null)
{
    /// <summary>For frame rates higher is better; for everything else, lower.</summary>
    public bool IsKept => Unit == "fps" ? Value >= Limit : Value <= Limit;

    public override string ToString() =>
        $"{(IsKept ? "kept  " : "MISSED")}  {Name,-58} {Value,8:0.0} {Unit,-3}  {(Unit == "fps" ? "at least" : "at most ")} "
            + $"{Limit,4}{(Work == null ? "" : $"   {Work:0} ms of work")}";
}
