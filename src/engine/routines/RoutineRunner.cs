using System.Collections;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Routines;

/// <summary>
/// Runs coroutines, one step per frame. They may yield null (next frame), <see cref="Seconds"/>, <see cref="Until"/>, <see
/// cref="EndOfFrame"/>, another IEnumerator (runs nested) or a <see cref="Routine"/>. An exception ends only the routine that threw
/// it.
/// </summary>
public sealed class RoutineRunner
{
    private readonly List<Routine> _routines = [];

    /// <summary>Raised for every exception, after it was logged.</summary>
    public event Action<Exception>? Failed;

    /// <summary>Runs at once up to the first yield.</summary>
    public Routine Start(IEnumerator body)
    {
        var routine = new Routine(body);
        _routines.Add(routine);
        Step(routine);
        return routine;
    }

    /// <summary>Once per frame, before drawing. Routines go on in the order in which they were started.</summary>
    public void Update(float seconds)
    {
        var count = _routines.Count; // those started meanwhile have had their step
        for (var i = 0; i < count; i++)
            if (!_routines[i].IsDone && IsDueSafely(_routines[i], seconds))
                Step(_routines[i]);
    }

    /// <summary>Once per frame, after drawing.</summary>
    public void FinishFrame()
    {
        var count = _routines.Count;
        for (var i = 0; i < count; i++)
            if (!_routines[i].IsDone && _routines[i].Wait is EndOfFrame)
                Step(_routines[i]);
        _routines.RemoveAll(static routine => routine.IsDone);
    }

    private bool IsDueSafely(Routine routine, float seconds)
    {
        try
        {
            return IsDue(routine, seconds);
        }
        catch (Exception error)
        {
            routine.Stop();
            Report(error);
            return false;
        }
    }

    private static bool IsDue(Routine routine, float seconds) => routine.Wait switch
    {
        Seconds => routine.HasWaited(seconds),
        Until until => until.Condition(),
        Routine other => other.IsDone,
        EndOfFrame => false,
        _ => true,
    };

    private void Step(Routine routine)
    {
        try
        {
            routine.Step();
        }
        catch (Exception error)
        {
            Report(error);
        }
    }

    private void Report(Exception error)
    {
        Log.Error("routine", error);
        Failed?.Invoke(error);
    }
}
