using System.Collections;

namespace MapRoom.Engine.Routines;

/// <summary>A running coroutine. Yield it to wait for its end.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _calls = new();
    private bool _running;
    private float _seconds;

    internal Routine(IEnumerator body) => _calls.Push(body);

    /// <summary>For whoever may start nothing any more.</summary>
    internal static Routine Ended { get; } = new(Array.Empty<object>().GetEnumerator()) { IsDone = true };

    public bool IsDone { get; private set; }

    internal object? Wait { get; private set; }

    /// <summary>Ends it; its finally blocks run. It may stop itself: then it ends at its next yield.</summary>
    public void Stop()
    {
        IsDone = true;
        while (!_running && _calls.TryPop(out var call))
            (call as IDisposable)?.Dispose();
    }

    internal void Step(float seconds)
    {
        _running = true;
        try
        {
            for (var goesOn = IsDue(seconds); goesOn && !IsDone; goesOn = !HasToWait())
            {
            }
        }
        catch
        {
            IsDone = true;
            throw;
        }
        finally
        {
            _running = false;
            if (IsDone)
                Stop();
        }
    }

    private bool IsDue(float seconds) => Wait switch
    {
        Seconds => (_seconds -= seconds) <= 0,
        Until until => until.Condition(),
        Routine other => other.IsDone,
        _ => true,
    };

    /// <summary>Runs to the next yield; tells whether there is something to wait for.</summary>
    private bool HasToWait()
    {
        var call = _calls.Peek();
        if (!call.MoveNext())
        {
            _calls.Pop();
            IsDone |= _calls.Count == 0;
            return false;
        }
        if (call.Current is IEnumerator inner)
        {
            _calls.Push(inner);
            return false;
        }
        Wait = call.Current;
        _seconds = Wait is Seconds wait ? wait.Value : 0;
        return Wait is not Until { Condition: var condition } || !condition();
    }
}
