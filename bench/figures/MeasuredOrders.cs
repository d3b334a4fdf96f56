using System.Text.Json;

namespace MapRoom.Bench;

/// <summary>Measures orders in a process of their own: rules that have run once are faster for every later measurement.</summary>
internal static class MeasuredOrders
{
    public const string Command = "worst-orders";

    public static OrdersRound FindWorstInNewProcess() => BenchProcess.Ask<OrdersRound>([Command]);

    /// <summary>The part of the new process.</summary>
    public static void PrintWorst() => Console.WriteLine(JsonSerializer.Serialize(new OrdersMeasurement().PlayRounds().MaxBy(round => round.Elapsed)));
}
