using System.Globalization;

namespace MapRoom.Engine.Logging;

/// <summary>A thread-safe log file; the previous run's is kept beside it. Write errors only lose lines.</summary>
public sealed class LogFile : IDisposable
{
    private const int MaxLines = 20_000;
    private readonly StreamWriter _writer;
    private readonly Lock _lock = new();
    private string _last = "";
    private int _repeats;
    private int _lines;

    public LogFile(string path) => _writer = Open(path);

    /// <summary>Repeats of a line, as from an error in every frame, are collapsed into a count.</summary>
    public void Write(string line)
    {
        lock (_lock)
        {
            if (line == _last)
            {
                _repeats++;
                return;
            }
            WriteRepeats();
            _last = line;
            if (_lines++ < MaxLines)
                Put(string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:HH:mm:ss.fff} {line}"));
        }
    }

    public void Dispose()
    {
        lock (_lock)
        {
            WriteRepeats();
            Try(_writer.Dispose);
        }
    }

    private static StreamWriter Open(string path)
    {
        try
        {
            if (File.Exists(path))
                File.Move(path, path + ".previous", overwrite: true);
            return new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return StreamWriter.Null;
        }
    }

    private void WriteRepeats()
    {
        if (_repeats > 0)
            Put($"             (the same {_repeats} times more)");
        _repeats = 0;
    }

    private void Put(string line) => Try(() => _writer.WriteLine(line));

    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (IOException)
        {
            // The disk is probably full; the player is told when the store fails too.
        }
    }
}
