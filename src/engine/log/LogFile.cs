using System.Globalization;

namespace MapRoom.Engine.Logging;

/// <summary>The log of this run; the one before is kept beside it. Lines may come from any thread.</summary>
public sealed class LogFile : IDisposable
{
    private const int MostLines = 20_000;
    private readonly StreamWriter _writer;
    private readonly Lock _lock = new();
    private string _last = "";
    private int _repeats;
    private int _lines;

    public LogFile(string path)
    {
        if (File.Exists(path))
            File.Move(path, path + ".previous", overwrite: true);
        _writer = new StreamWriter(path) { AutoFlush = true };
    }

    /// <summary>A line that comes again and again, as from a fault in every frame, is written once with its number.</summary>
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
            if (_lines++ < MostLines)
                _writer.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:HH:mm:ss.fff} {line}"));
        }
    }

    public void Dispose()
    {
        lock (_lock)
        {
            WriteRepeats();
            _writer.Dispose();
        }
    }

    private void WriteRepeats()
    {
        if (_repeats > 0)
            _writer.WriteLine($"             (the same {_repeats} times more)");
        _repeats = 0;
    }
}
