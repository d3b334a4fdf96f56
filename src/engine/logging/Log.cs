namespace MapRoom.Engine.Logging;

/// <summary>The diagnostic log; the player never sees it.</summary>
public static class Log
{
    private static readonly AsyncLocal<Action<string>?> Listener = new();
    private static Action<string> _write = _ => { };

    /// <summary>Every entry with its stack trace, if it has one. Raised on the thread that logs.</summary>
    public static event Action<string, string, LogType>? MessageReceived;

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

    public static void Line(string text)
    {
        _write(text);
        MessageReceived?.Invoke(text, "", LogType.Message);
    }

    public static void Warning(string text)
    {
        _write($"WARNING {text}");
        MessageReceived?.Invoke(text, "", LogType.Warning);
    }

    public static void Error(string what)
    {
        WriteError(what);
        MessageReceived?.Invoke(what, Environment.StackTrace, LogType.Error);
    }

    public static void Error(string where, Exception error)
    {
        WriteError($"{where}: {error}");
        MessageReceived?.Invoke($"{where}: {error.Message}", error.ToString(), LogType.Exception);
    }

    private static void WriteError(string what)
    {
        _write($"ERROR {what}");
        ErrorListener?.Invoke(what);
    }
}
