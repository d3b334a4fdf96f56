using System.Numerics;

namespace MapRoom.Engine.Input;

/// <summary>
/// Times the clicks of the left button when they arrive. SDL stamps an event when it is pumped, once a frame, so only the whole frames
/// between two clicks are certain.
/// </summary>
internal sealed class ClickTimer
{
    /// <summary>In pixels. A click farther away was aimed at something else.</summary>
    private const float DoubleClickDistance = 8;

    private int _clicksTotal;
    private Vector2 _newestPosition;

    /// <summary>Counted from the frame that received the newest click, or from a later one; null until that frame begins.</summary>
    private float? _secondsSinceClick;

    public void BeginFrame(float seconds) => _secondsSinceClick = _secondsSinceClick + seconds ?? 0;

    public Click Count(Vector2 position)
    {
        var click = new Click(++_clicksTotal, _secondsSinceClick ?? 0);
        _newestPosition = position;
        _secondsSinceClick = null;
        return click;
    }

    /// <summary>Counts the pause after the newest click from the next frame on, and returns how long it has been until now.</summary>
    public float Prolong()
    {
        var seconds = _secondsSinceClick ?? 0;
        _secondsSinceClick = null;
        return seconds;
    }

    /// <summary>The pause before a press here and now, infinite if the newest click was made elsewhere.</summary>
    public float GetPauseBefore(Vector2 position) =>
        _clicksTotal > 0 && Vector2.Distance(position, _newestPosition) <= DoubleClickDistance
            ? _secondsSinceClick ?? 0
            : float.PositiveInfinity;
}
