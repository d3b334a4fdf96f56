namespace MapRoom.Engine.Hosts;

/// <summary>A host without window, GPU or sound that runs on a simulated clock, for tests and benchmarks.</summary>
public sealed class HeadlessHost : IHost
{
    private readonly List<Uri> _openedPages = [];

    public string SystemLanguage => "en";

    public bool HasOwnTime => true;

    public (int Width, int Height)? SmallDisplay { get; set; }

    /// <summary>Null while the game runs.</summary>
    public int? ExitCode { get; private set; }

    public IReadOnlyList<Uri> OpenedPages => _openedPages;

    public bool IsScreenKeptOn { get; private set; }

    public void Quit(int exitCode = 0) => ExitCode ??= exitCode;

    public void OpenPage(Uri page) => _openedPages.Add(page);

    public void KeepScreenOn(bool isOn) => IsScreenKeptOn = isOn;
}
