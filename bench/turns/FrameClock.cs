namespace MapRoom.Bench;

/// <summary>Remembers the frame with the most work.</summary>
internal sealed class FrameClock : Component, ILateUpdatable
{
    private TimeSpan _last = ThreadClock.Now;

    public TimeSpan Longest { get; private set; }

    public void Reset() => (_last, Longest) = (ThreadClock.Now, TimeSpan.Zero);

    public void LateUpdate(float seconds)
    {
        var now = ThreadClock.Now;
        Longest = now - _last > Longest ? now - _last : Longest;
        _last = now;
    }
}
