namespace MapRoom.Engine.Logging;

/// <summary>Lines for whoever looks for the cause of a fault; the player never sees them.</summary>
public static class Log
{
    private static readonly AsyncLocal<Action<string>?> Listener = new();
    private static Action<string> _write = _ => { };

    /// <summary>Where lines go. Silent until a host or a test sets it.</summary>
    public static void WriteTo(Action<string> write) => _write = write;

    /// <summary>Whether long reports are wanted, such as the course of every fight. Ask before building one.</summary>
    public static bool IsDetailed { get; set; }

    /// <summary>Hears the errors of the calling flow and of the tasks it starts, so that battles side by side can be told apart.</summary>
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
