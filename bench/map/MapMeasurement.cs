using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>Frames a second in each level, one after the other, with a moving camera.</summary>
public sealed class MapMeasurement(MapViewerScene scene)
{
    private const int WarmUp = 15, Levels = 5;
    private const double Milliseconds = 3000;

    private readonly List<double> _frames = new(10_000);
    private long _last, _bytes;
    private TimeSpan _work;
    private int _level, _warmUp;

    /// <summary>By level.</summary>
    public List<(double FramesASecond, double Work)> Speeds { get; } = [];

    /// <summary>Call once a frame; false at the end.</summary>
    public bool Frame(long draws)
    {
        if (_warmUp-- > 0)
            (_bytes, _work) = (GC.GetTotalAllocatedBytes(), Process.GetCurrentProcess().TotalProcessorTime);
        else
            _frames.Add(Stopwatch.GetElapsedTime(_last).TotalMilliseconds);
        _last = Stopwatch.GetTimestamp();
        scene.Move(0.02f * MathF.Sin(_frames.Count * 0.02f), 0.01f * MathF.Cos(_frames.Count * 0.03f));
        if (_level > 0 && _frames.Sum() < Milliseconds)
            return true;
        if (_level > 0)
            Report(draws);
        _frames.Clear();
        (_warmUp, _level) = (WarmUp, _level + 1);
        if (_level <= Levels)
            scene.Show(_level);
        return _level <= Levels;
    }

    private void Report(long draws)
    {
        var work = (Process.GetCurrentProcess().TotalProcessorTime - _work).TotalMilliseconds / _frames.Count;
        var bytes = (GC.GetTotalAllocatedBytes() - _bytes) / _frames.Count;
        var sorted = _frames.Order().ToArray();
        Speeds.Add((sorted.Length * 1000 / sorted.Sum(), work));
        Console.WriteLine($"level {_level}: {Speeds[^1].FramesASecond:0} frames a second, median {sorted[sorted.Length / 2]:0.0} ms, "
            + $"slowest twentieth {sorted[sorted.Length * 19 / 20]:0.0} ms, {work:0.0} ms of work on all cores, {draws} draw calls, {bytes} bytes allocated a frame");
    }
}
