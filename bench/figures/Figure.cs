namespace MapRoom.Bench;

/// <summary>Something that the game promises, and what this machine makes of it.</summary>
/// <param name="Work">Milliseconds of the processor, where other programs may have lengthened the value.</param>
internal sealed record Figure(string Name, double Value, string Unit, double Limit, double? Work = null)
{
    /// <summary>Few frames a second are bad, of everything else much is.</summary>
    public bool IsKept => Unit == "fps" ? Value >= Limit : Value <= Limit;

    public override string ToString() =>
        $"{(IsKept ? "kept  " : "MISSED")}  {Name,-58} {Value,8:0.0} {Unit,-3}  {(Unit == "fps" ? "at least" : "at most ")} {Limit,4}{(Work == null ? "" : $"   {Work:0} ms of work")}";
}
