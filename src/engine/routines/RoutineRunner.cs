using System.Collections;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Routines;

/// <summary>
/// Runs coroutines, one step per frame. They may yield null (next frame), <see cref="Seconds"/>, <see cref="Until"/>, <see
/// cref="EndOfFrame"/>, another IEnumerator (runs nested) or a <see cref="Routine"/>.
/// </summary>
public sealed class RoutineRunner(FrameGuard guard)
{
    private readonly List<Routine> _routines = [];

    /// <summary>Runs at once up to the first yield.</summary>
    public Routine Start(IEnumerator body)
    {
        var routine = new Routine(body);
        _routines.Add(routine);
        guard.Run(routine, seconds: 0, Step);
        return routine;
    }

    /// <summary>Once per frame, before drawing. Routines go on in the order in which they were started.</summary>
    public void Update(float seconds) => StepAll(seconds, isEndOfFrame: false);

    /// <summary>Once per frame, after drawing.</summary>
    public void FinishFrame()
    {
        StepAll(seconds: 0, isEndOfFrame: true);
        _routines.RemoveAll(static routine => routine.IsDone);
    }

    private void StepAll(float seconds, bool isEndOfFrame)
    {
        var count = _routines.Count; // those started meanwhile have had their step
        for (var i = 0; i < count; i++)
            if (!_routines[i].IsDone && _routines[i].Wait is EndOfFrame == isEndOfFrame)
                guard.Run(_routines[i], seconds, Step);
    }

    private static void Step(Routine routine, float seconds) => routine.Step(seconds);
}
