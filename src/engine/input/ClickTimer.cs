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

    /// <summary>Nobody reacts faster to what they see.</summary>
    private const float ReactionSeconds = 0.25f;

    private int _clicksTotal;
    private Vector2 _newestPosition;
    private bool _isSurprise;

    /// <summary>Counted from the frame that received the newest click, or from a later one; null until that frame begins.</summary>
    private float? _secondsSinceClick;

    public void BeginFrame(float seconds) => _secondsSinceClick = _secondsSinceClick + seconds ?? 0;

    public Click Count(Vector2 position)
    {
        var click = new Click(++_clicksTotal, _secondsSinceClick ?? 0);
        _newestPosition = position;
        _isSurprise = false;
        _secondsSinceClick = null;
        return click;
    }

    /// <summary>
    /// Something else lies under the mouse now. Counts the pause after the newest click from the next frame on, and returns how long it has
    /// been until now.
    /// </summary>
    public float Prolong()
    {
        var seconds = _secondsSinceClick ?? 0;
        _isSurprise |= seconds > ReactionSeconds;
        _secondsSinceClick = null;
        return seconds;
    }

    /// <summary>
    /// The pause before a press here and now, infinite if the newest click was made elsewhere. The place does not matter when a change that
    /// no click has caused is too fresh to be seen.
    /// </summary>
    public float GetPauseBefore(Vector2 position)
    {
        var pause = _secondsSinceClick ?? 0;
        var isSamePlace = _clicksTotal > 0 && Vector2.Distance(position, _newestPosition) <= DoubleClickDistance;
        return isSamePlace || (_isSurprise && pause < ReactionSeconds) ? pause : float.PositiveInfinity;
    }
}
