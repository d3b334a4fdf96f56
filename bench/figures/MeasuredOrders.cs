using System.Text.Json;

namespace MapRoom.Bench;

/// <summary>Measures orders in a separate process, since JIT-compiled code would speed up every later measurement.</summary>
internal static class MeasuredOrders
{
    public const string Command = "worst-orders";

    public static OrdersRound FindWorstInNewProcess() => BenchProcess.Ask<OrdersRound>([Command]);

    /// <summary>Runs in the child process.</summary>
    public static void PrintWorst() =>
        Console.WriteLine(JsonSerializer.Serialize(new OrdersMeasurement().PlayRounds().MaxBy(round => round.Elapsed)));
}
