using System.Diagnostics;
using System.Text.Json;

namespace MapRoom.Bench;

/// <summary>Measures orders in a process of their own: rules that have run once are faster for every later measurement.</summary>
internal static class MeasuredOrders
{
    public const string Command = "worst-orders";

    public static OrdersRound FindWorstInNewProcess()
    {
        var dotNet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var process = Process.Start(new ProcessStartInfo(dotNet, ["exec", typeof(MeasuredOrders).Assembly.Location, Command]) { RedirectStandardOutput = true })!;
        var answer = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? JsonSerializer.Deserialize<OrdersRound>(answer) : throw new InvalidOperationException("The orders could not be measured");
    }

    /// <summary>The part of the new process.</summary>
    public static void PrintWorst() => Console.WriteLine(JsonSerializer.Serialize(new OrdersMeasurement().PlayRounds().MaxBy(round => round.Elapsed)));
}
