namespace MapRoom.Engine.Hosts;

/// <summary>Neither window nor GPU nor sound: the whole game runs on a clock of its own, for tests and measurements.</summary>
public sealed class HeadlessHost : IHost
{
    private readonly List<Uri> _openedPages = [];

    public string SystemLanguage => "en";

    public bool HasOwnTime => true;

    /// <summary>Null while the game runs.</summary>
    public int? ExitCode { get; private set; }

    public IReadOnlyList<Uri> OpenedPages => _openedPages;

    public bool IsScreenKeptOn { get; private set; }

    public void Quit(int exitCode = 0) => ExitCode ??= exitCode;

    public void OpenPage(Uri page) => _openedPages.Add(page);

    public void KeepScreenOn(bool isOn) => IsScreenKeptOn = isOn;
}
