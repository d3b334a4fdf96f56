namespace MapRoom.Engine.Logging;

/// <summary>The diagnostic log; the player never sees it.</summary>
public static class Log
{
    private static readonly AsyncLocal<Action<string>?> Listener = new();
    private static Action<string> _write = _ => { };

    /// <summary>Sets the sink. Lines are dropped until a host or a test calls this.</summary>
    public static void WriteTo(Action<string> write) => _write = write;

    /// <summary>Whether verbose reports, such as the course of every fight, are wanted. Check it before building one.</summary>
    public static bool IsDetailed { get; set; }

    /// <summary>An AsyncLocal listener for errors, so that tests running in parallel hear only their own.</summary>
    public static Action<string>? ErrorListener
    {
        get => Listener.Value;
        set => Listener.Value = value;
    }

    public static void Line(string text) => _write(text);

    public static void Error(string what)
    {
        _write($"ERROR {what}");
        ErrorListener?.Invoke(what);
    }

    public static void Error(string where, Exception error) => Error($"{where}: {error}");
}
