/*
 * Times whole frames by yielding between two clock readings, so the caller has to resume the
 * script exactly once a frame. For each level Run shows the scene, lets some frames pass, and
 * steps through Measure twice, resting and then moving. Measure adds one pair to the list it is
 * given, and Run keeps the smaller pair in Speeds.
 */
using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>Measures the frame rate at each zoom level, with a moving and a resting camera.</summary>
public sealed class MapMeasurement(MapViewerScene scene, Func<long> countDraws)
{
    private const int WarmUp = 15, Levels = 5;
    private const double Milliseconds = 2000;

    /// <summary>By level, the worse of both.</summary>
    public List<(double FramesASecond, double Work)> Speeds { get; } = [];

    /// <summary>Yields once a frame.</summary>
    public IEnumerator Run()
    {
        for (var level = 1; level <= Levels; level++)
        {
            scene.Show(level);
            for (var frame = 0; frame < WarmUp; frame++)
                yield return null;
            var speeds = new List<(double FramesASecond, double Work)>();
            foreach (var isMoving in new[] { false, true })
                for (var frames = Measure(level, isMoving, speeds); frames.MoveNext();)
                    yield return null;
            // Tuples compare by their first item, so the slower run wins and brings its own work
            // along: of (240, 3.1) and (180, 2.8) the second is kept.
            Speeds.Add(speeds.Min());
        }
    }

    private IEnumerator Measure(int level, bool isMoving, List<(double FramesASecond, double Work)> speeds)
    {
        var frames = new List<double>();
        var workBefore = Environment.CpuUsage.TotalTime;
        // The sum starts at 0, so at least one frame is recorded and the divisions below have a
        // count above zero.
        while (frames.Sum() < Milliseconds)
        {
            var start = Stopwatch.GetTimestamp();
            if (isMoving)
                scene.Move(0.02f * MathF.Sin(frames.Count * 0.02f), 0.01f * MathF.Cos(frames.Count * 0.03f));
            yield return null;
            frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        // The median and the slowest twentieth are picked by position, which needs ascending
        // order: of 250 frames, indexes 125 and 237.
        frames.Sort();
        // An average of 8 ms gives 125 frames a second. The work is processor time of the whole
        // process, so it can exceed the frame's duration.
        speeds.Add((1000 / frames.Average(), (Environment.CpuUsage.TotalTime - workBefore).TotalMilliseconds / frames.Count));
        Console.WriteLine($"level {level}, {(isMoving ? "moving" : "resting")}: {speeds[^1].FramesASecond:0} frames a second, median "
            + $"{frames[frames.Count / 2]:0.0} ms, "
            + $"slowest twentieth {frames[frames.Count * 19 / 20]:0.0} ms, {speeds[^1].Work:0.0} ms of work on all cores, "
            + $"{countDraws()} draw calls");
    }
}
