using System.Diagnostics;

namespace MapRoom.Tests.Kit;

/// <summary>The program as players start it, in a process of its own with a window.</summary>
public sealed class GameProcess : IDisposable
{
    private readonly Process _process;

    public GameProcess(string dataPath, params string[] options) : this(new ProcessStartInfo(Program, ["--data", dataPath, "--size", "1280x720", .. options]))
    {
    }

    private GameProcess(ProcessStartInfo start)
    {
        start.RedirectStandardError = true;
        _process = Process.Start(start)!;
    }

    /// <summary>On a machine without a graphics driver.</summary>
    public static GameProcess StartWithoutOpenGl(string dataPath) =>
        new(new ProcessStartInfo(Program, ["--data", dataPath, "--shot", "none.png"]) { Environment = { ["SDL_OPENGL_LIBRARY"] = "missing" } });

    /// <summary>The program built with the same configuration as these tests.</summary>
    private static string Program => Path.Combine(Folders.Content, "..", "src", "desktop",
        Path.GetRelativePath(Path.Combine(Folders.Content, "..", "tests"), AppContext.BaseDirectory), "maproom");

    public int WaitForExit()
    {
        if (!_process.WaitForExit(TimeSpan.FromSeconds(60)))
            throw new TimeoutException("The game still runs after a minute");
        return _process.ExitCode;
    }

    public string ReadErrors() => _process.StandardError.ReadToEnd();

    /// <summary>Ends it as a crash or a power cut would.</summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        if (!_process.HasExited)
            Kill();
        _process.Dispose();
    }
}
