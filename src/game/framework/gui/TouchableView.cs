namespace MapRoom.Framework;

/// <summary>Distinguishes single from double clicks. A single click is therefore reported after a short delay.</summary>
public abstract class TouchableView<T> : View
{
    public event Action<T>? OnDoubleClicked;
    public event Action<T>? OnClicked;

    private const float LongestPause = 0.25f;
    private Routine? _waiting;

    protected abstract T touchable { get; }

    /// <summary>A pointer was released over the view.</summary>
    protected void Touch()
    {
        if (_waiting == null)
        {
            _waiting = StartRoutine(WaitForSecond());
            return;
        }
        StopWaiting();
        OnDoubleClicked?.Invoke(touchable);
    }

    protected override void OnDisabled() => StopWaiting();

    private void StopWaiting()
    {
        _waiting?.Stop();
        _waiting = null;
    }

    private IEnumerator WaitForSecond()
    {
        yield return new Seconds(LongestPause);
        _waiting = null;
        OnClicked?.Invoke(touchable);
    }
}
