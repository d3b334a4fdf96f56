namespace MapRoom.Bench;

/// <summary>How long the player waits for something.</summary>
/// <param name="Elapsed">Milliseconds on the clock.</param>
/// <param name="Work">Milliseconds of the main thread.</param>
internal readonly record struct Wait(double Elapsed, double Work)
{
    public static Wait operator +(Wait one, Wait other) => new(one.Elapsed + other.Elapsed, one.Work + other.Work);
}
