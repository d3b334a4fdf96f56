namespace MapRoom.Bench;

/// <summary>
/// How often a mission was won. Doing nothing may win one war in five, and buying what the goal counts one in four; the computer must
/// win three in five of a first mission.
/// </summary>
/// <param name="BuyerWins">Null where the goal counts no purchases.</param>
/// <param name="ComputerWins">Null where the computer did not play.</param>
internal sealed record MissionRow(
    string Scenario, int Country, int Index, string Title, int Wars, int IdleWins, int? BuyerWins, int? ComputerWins)
{
    public static readonly string Header = Format("", "mission", "title", "no orders", "buys", "computer");

    public bool NeedsOrders => IdleWins * 5 <= Wars;

    public bool NeedsMoreThanMoney => BuyerWins == null || BuyerWins * 4 <= Wars;

    public bool IsFairStart => Index > 0 || ComputerWins == null || ComputerWins * 5 >= Wars * 3;

    public bool IsKept => NeedsOrders && NeedsMoreThanMoney && IsFairStart;

    public override string ToString() => Format(IsKept ? "kept" : "MISSED", $"{Scenario}:{Country}:{Index}", Title,
        Share(IdleWins), Share(BuyerWins), Share(ComputerWins));

    private static string Format(string verdict, string mission, string title, string idle, string buyer, string computer) =>
        $"{verdict,-6}  {mission,-16} {title,-32} {idle,9} {buyer,9} {computer,9}".TrimEnd();

    private string Share(int? wins) => wins == null ? "" : $"{wins} of {Wars}";
}
