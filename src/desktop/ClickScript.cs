using System.Diagnostics;
using MapRoom.Engine.Gui;

namespace MapRoom.Desktop;

/// <summary>Clicks controls by their paths, each as soon as a player could, so that a developer gets to any window at once.</summary>
internal sealed class ClickScript(IEnumerable<string> paths)
{
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.5), Timeout = TimeSpan.FromSeconds(40);

    private readonly Queue<string> _paths = new(paths);
    private readonly Stopwatch _sinceClick = Stopwatch.StartNew();

    public bool IsDone => _paths.Count == 0;

    /// <summary>Why the next control never took its click; null while all is well.</summary>
    public string? Failure { get; private set; }

    public void Update(GuiScreen gui)
    {
        if (IsDone || _sinceClick.Elapsed < Pause)
            return;
        try
        {
            gui.Click(_paths.Peek());
            _paths.Dequeue();
            _sinceClick.Restart();
        }
        catch (InvalidOperationException refusal)
        {
            if (_sinceClick.Elapsed > Timeout)
                Failure = refusal.Message;
        }
    }
}
