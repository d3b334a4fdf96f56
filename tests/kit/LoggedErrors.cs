namespace MapRoom.Tests.Kit;

/// <summary>Captures the errors that one test logs until disposed, isolated from tests running in parallel.</summary>
public sealed class LoggedErrors : IDisposable
{
    private readonly Action<string>? _outerListener = Log.ErrorListener;
    private readonly List<string> _errors = [];

    public LoggedErrors() => Log.ErrorListener = Keep;

    public IReadOnlyList<string> All => _errors;

    /// <summary>Each error fails once, so that cleaning up does not hide the step that met it.</summary>
    public void FailOnAny()
    {
        if (_errors.Count == 0)
            return;
        var first = _errors[0];
        _errors.Clear();
        throw new InvalidOperationException("The battle logged an error: " + first);
    }

    public void Dispose() => Log.ErrorListener = _outerListener;

    private void Keep(string error)
    {
        lock (_errors)
            _errors.Add(error);
    }
}
