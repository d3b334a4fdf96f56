using System.Diagnostics;
using System.Text.Json;

namespace MapRoom.Bench;

/// <summary>Runs a bench command in a child process that prints its result as JSON.</summary>
internal static class BenchProcess
{
    public static T Ask<T>(string[] arguments)
    {
        var dotNet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        var start = new ProcessStartInfo(dotNet, ["exec", typeof(BenchProcess).Assembly.Location, .. arguments]);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        var answer = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0
            ? JsonSerializer.Deserialize<T>(answer)!
            : throw new InvalidOperationException($"'{string.Join(' ', arguments)}' failed with exit code {process.ExitCode}; see above.");
    }
}
