using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Tweens;

/// <summary>An animation over time.</summary>
public abstract class Tween
{
    private Action? _completed;

    public bool IsDone { get; private set; }

    /// <summary>Called at the end, also when an exception is that end, but not after a kill without completing.</summary>
    public Tween Then(Action completed)
    {
        _completed += completed;
        return this;
    }

    /// <summary>Stops it, either at its final value (complete) or where it is.</summary>
    public void Kill(bool complete = false)
    {
        if (complete)
            Advance(float.PositiveInfinity);
        IsDone = true;
    }

    /// <summary>Returns the seconds left over once it is done.</summary>
    internal float Advance(float seconds)
    {
        if (IsDone)
            return seconds;
        var left = MoveOrEnd(seconds);
        if (left < 0 || IsDone) // still running, or killed by its own setter
            return 0;
        Complete();
        return left;
    }

    /// <summary>Returns the seconds left over, negative while it goes on.</summary>
    protected abstract float Move(float seconds);

    private float MoveOrEnd(float seconds)
    {
        try
        {
            return Move(seconds);
        }
        catch when (!IsDone)
        {
            Complete(); // the input may be locked until then
            throw;
        }
    }

    private void Complete()
    {
        IsDone = true;
        Failsafe.Raise(_completed, static listener => listener());
    }
}
