using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>Times the frames of the headless game as a player would feel them: at 60 a second, none is shorter than a sixtieth.</summary>
internal sealed class WaitClock
{
    private const double ShortestFrame = 1000 / 60.0;

    private long _start = Stopwatch.GetTimestamp();
    private TimeSpan _work = ThreadClock.Now;

    /// <summary>The frame that has just ended.</summary>
    public Wait TakeFrame()
    {
        var frame = new Wait(
            Math.Max(ShortestFrame, Stopwatch.GetElapsedTime(_start).TotalMilliseconds), (ThreadClock.Now - _work).TotalMilliseconds);
        _start = Stopwatch.GetTimestamp();
        _work = ThreadClock.Now;
        return frame;
    }
}
