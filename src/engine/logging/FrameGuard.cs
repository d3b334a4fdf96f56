namespace MapRoom.Engine.Logging;

/// <summary>Runs the steps of a frame. An error ends only the step that threw it.</summary>
public sealed class FrameGuard
{
    /// <summary>Raised for every exception, after it was logged.</summary>
    public event Action<Exception>? Failed;

    public void Run<T>(T subject, float seconds, Action<T, float> step) where T : class
    {
        try
        {
            step(subject, seconds);
        }
        catch (Exception error)
        {
            Log.Error(subject.GetType().Name, error);
            Failed?.Invoke(error);
        }
    }
}
