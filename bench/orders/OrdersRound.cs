namespace MapRoom.Bench;

/// <summary>What it took to carry out the orders of all countries once.</summary>
/// <param name="Elapsed">Wall-clock milliseconds.</param>
/// <param name="Work">CPU milliseconds.</param>
internal readonly record struct OrdersRound(double Elapsed, double Work, int Orders)
{
    public static OrdersRound operator +(OrdersRound left, OrdersRound right) =>
        new(left.Elapsed + right.Elapsed, left.Work + right.Work, left.Orders + right.Orders);

    public override string ToString() => $"{Elapsed:0.00} ms ({Work:0.00} of work)";
}
