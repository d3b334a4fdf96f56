namespace MapRoom.Engine.Input;

/// <summary>
/// The time since something happened. SDL stamps an event when it is pumped, once a frame, so only the whole frames after it are certain.
/// </summary>
internal sealed class WholeFrames
{
    private float? _seconds;

    public float Seconds => _seconds ?? 0;

    public void BeginFrame(float seconds) => _seconds = _seconds + seconds ?? 0;

    public void Restart() => _seconds = null;
}
