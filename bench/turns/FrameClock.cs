namespace MapRoom.Bench;

/// <summary>Records the frame with the most CPU time.</summary>
internal sealed class FrameClock : Component, ILateUpdatable
{
    private TimeSpan _last = ThreadClock.Now;

    public TimeSpan Longest { get; private set; }

    public void Reset()
    {
        _last = ThreadClock.Now;
        Longest = TimeSpan.Zero;
    }

    public void LateUpdate(float seconds)
    {
        var now = ThreadClock.Now;
        Longest = now - _last > Longest ? now - _last : Longest;
        _last = now;
    }
}
