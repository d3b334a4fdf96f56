using System.Diagnostics;

namespace MapRoom.Tests.Kit;

/// <summary>The test's handle on a <see cref="KilledGame"/> process.</summary>
public sealed class KilledProcess : IDisposable
{
    private readonly Process _process;

    /// <param name="program">The assembly whose entry point plays a <see cref="KilledGame"/>.</param>
    public KilledProcess(string program, string folder) => _process = Process.Start(new ProcessStartInfo(DotNet,
        ["exec", program, nameof(KilledGame), folder])
    { RedirectStandardOutput = true, RedirectStandardError = true })!;

    private static string DotNet => Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";

    /// <summary>Waits until the game plays, and returns the turn with which it begins.</summary>
    public int WaitForBattle() => _process.StandardOutput.ReadLine() is { } line
        ? int.Parse(line, CultureInfo.InvariantCulture)
        : throw new InvalidOperationException("The game ended: " + _process.StandardError.ReadToEnd());

    /// <summary>Kills the process and returns the last turn known to be on disk, or null if it reported none.</summary>
    public int? Kill()
    {
        if (_process.HasExited)
            throw new InvalidOperationException("The game ended before: " + _process.StandardError.ReadToEnd());
        _process.Kill();
        var lines = _process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return lines.Length == 0 ? null : int.Parse(lines[^1], CultureInfo.InvariantCulture);
    }

    public void Dispose()
    {
        if (!_process.HasExited)
            _process.Kill();
        _process.Dispose();
    }
}
