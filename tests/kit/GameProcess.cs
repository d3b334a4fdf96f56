using System.Diagnostics;

namespace MapRoom.Tests.Kit;

/// <summary>The game executable, running in its own process with a window.</summary>
public sealed class GameProcess : IDisposable
{
    private static readonly TimeSpan WaitTimeout = TimeSpan.FromMinutes(3), PollInterval = TimeSpan.FromMilliseconds(20);

    private readonly Process _process;
    private readonly string _logPath;

    public GameProcess(string dataPath, params string[] options)
        : this(dataPath, new ProcessStartInfo(Program, ["--data", dataPath, "--size", "1280x720", .. options]))
    {
    }

    private GameProcess(string dataPath, ProcessStartInfo start)
    {
        _logPath = Path.Combine(dataPath, "log.txt");
        start.RedirectStandardError = true;
        _process = Process.Start(start)!;
    }

    /// <summary>Starts as a new user whose application data folder does not exist yet.</summary>
    public static GameProcess StartForNewUser(string userData, params string[] options) =>
        new(Path.Combine(userData, "Map Room"), new ProcessStartInfo(Program, options) { Environment = { ["XDG_DATA_HOME"] = userData } });

    /// <summary>Without a data folder of its own.</summary>
    public static GameProcess StartWithTemporaryFilesIn(string folder, params string[] options) =>
        new(folder, new ProcessStartInfo(Program, options) { Environment = { ["TMPDIR"] = folder, ["TMP"] = folder } });

    /// <summary>Another build of the game, to compare with.</summary>
    public static GameProcess StartProgram(string program, string dataPath, params string[] options) =>
        new(dataPath, new ProcessStartInfo(program, ["--data", dataPath, "--size", "1280x720", .. options]));

    /// <summary>On a machine without a part of its graphics driver: the variable is where that part is looked for.</summary>
    public static GameProcess StartWithout(string driverVariable, string dataPath) =>
        new(dataPath, new ProcessStartInfo(Program,
            ["--data", dataPath, "--shot", "none.png"])
        { Environment = { [driverVariable] = "missing" } });

    /// <summary>Fails before it opens a window.</summary>
    public static GameProcess StartWithoutDisplay(string dataPath, params string[] options) =>
        new(dataPath, new ProcessStartInfo(Program, ["--data", dataPath, "--shot", "none.png", .. options])
        { Environment = { ["DISPLAY"] = "", ["WAYLAND_DISPLAY"] = "" } });

    /// <summary>Starts the bench's map viewer.</summary>
    public static GameProcess StartMapViewer(params string[] options) =>
        new("", new ProcessStartInfo(FindProgram("bench", "MapRoom.Bench"), ["map", .. options]));

    /// <summary>Total CPU time on all cores.</summary>
    public TimeSpan Work => _process.TotalProcessorTime;

    /// <summary>Memory use in bytes.</summary>
    public long Memory
    {
        get
        {
            _process.Refresh();
            return _process.WorkingSet64;
        }
    }

    public static string Program => FindProgram("src/desktop", "maproom");

    public string[] ReadLog()
    {
        if (!File.Exists(_logPath))
            return [];
        using var reader = new StreamReader(new FileStream(_logPath, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd().Split('\n');
    }

    /// <summary>Waits until the given number of log lines contain one of these texts.</summary>
    public void WaitForLog(int count, params string[] texts) => WaitUntil(
        () => ReadLog().Count(line => texts.Any(text => line.Contains(text, StringComparison.Ordinal))) >= count, string.Join(", ", texts));

    public void WaitUntil(Func<bool> condition, string what)
    {
        for (var start = DateTime.UtcNow; !condition(); Thread.Sleep(PollInterval))
            if (_process.HasExited || DateTime.UtcNow - start > WaitTimeout)
                throw new TimeoutException(
                    $"The game {(_process.HasExited ? "has ended before" : "does not come to")} this: {what}. "
                    + $"Its log ends with {string.Join('\n', ReadLog().TakeLast(9))}");
    }

    public int WaitForExit()
    {
        if (!_process.WaitForExit(WaitTimeout))
            throw new TimeoutException("Timed out waiting for the game to exit");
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

    /// <summary>Built with the same configuration as these tests.</summary>
    private static string FindProgram(string project, string name)
    {
        var build = new DirectoryInfo(AppContext.BaseDirectory);
        return Path.Combine(Folders.Content, "..", project, "bin", build.Parent!.Name, build.Name, name);
    }
}
