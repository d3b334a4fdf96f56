using System.Diagnostics;

namespace MapRoom.Engine.Hosts;

/// <summary>
/// Caps the frame rate at the display's refresh rate where vsync does not work, so that no CPU is spent on frames that nobody sees.
/// </summary>
internal sealed class FramePacer(int refreshRate)
{
    private readonly TimeSpan _shortest = TimeSpan.FromSeconds(0.95 / refreshRate);
    private long _last = Stopwatch.GetTimestamp();

    /// <summary>Returns the seconds since the last call, once the next frame is due.</summary>
    public float WaitForFrame()
    {
        var early = _shortest - Stopwatch.GetElapsedTime(_last);
        if (early > TimeSpan.Zero)
            Thread.Sleep(early);
        var now = Stopwatch.GetTimestamp();
        var seconds = (float)Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return seconds;
    }
}
