namespace MapRoom.Bench;

/// <summary>How often a mission was won. Doing nothing may win one war in five; the computer must win three of a first mission.</summary>
/// <param name="ComputerWins">Null where the computer did not play.</param>
internal sealed record MissionRow(string Scenario, int Country, int Index, string Title, int Wars, int IdleWins, int? ComputerWins)
{
    public static readonly string Header = Format("", "mission", "title", "no orders", "computer");

    public bool NeedsOrders => IdleWins * 5 <= Wars;

    public bool IsFairStart => Index > 0 || ComputerWins == null || ComputerWins * 5 >= Wars * 3;

    public bool IsKept => NeedsOrders && IsFairStart;

    public override string ToString() => Format(IsKept ? "kept" : "MISSED", $"{Scenario}:{Country}:{Index}", Title,
        $"{IdleWins} of {Wars}", ComputerWins == null ? "" : $"{ComputerWins} of {Wars}");

    private static string Format(string verdict, string mission, string title, string idle, string computer) =>
        $"{verdict,-6}  {mission,-16} {title,-32} {idle,9} {computer,9}".TrimEnd();
}
