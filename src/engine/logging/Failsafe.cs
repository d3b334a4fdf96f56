namespace MapRoom.Engine.Logging;

/// <summary>For steps whose failure must not stop the steps after them: the error is logged with the name of the culprit.</summary>
public static class Failsafe
{
    /// <summary>False when the step threw.</summary>
    public static bool Run(string name, Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(name, error);
            return false;
        }
    }

    /// <summary>For a step that calls back when it is done: the call comes once, whether the step throws or not.</summary>
    public static void Run(string name, Action<Action> step, Action completed)
    {
        var isCompleted = false;
        if (!Run(name, () => step(Complete)))
            Complete();

        void Complete()
        {
            if (isCompleted)
                return;
            isCompleted = true;
            completed();
        }
    }

    /// <summary>Raises an event so that every listener hears it, whatever the earlier ones throw.</summary>
    public static void Raise<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                Log.Error($"{listener.Method.DeclaringType?.Name}.{listener.Method.Name}", error);
            }
        }
    }
}
