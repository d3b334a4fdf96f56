namespace MapRoom.Framework;

/// <summary>Distinguishes single from double clicks. A single click is therefore reported after a short delay.</summary>
public abstract class TouchableView<T> : View
{
    public event Action<T>? OnDoubleClicked;
    public event Action<T>? OnClicked;

    private InputService _input = null!;
    private Routine? _waiting;
    private int? _firstClickNumber;

    protected abstract T touchable { get; }

    /// <summary>
    /// Slow frames deliver a second click after the wait has ended, so the time between the clicks themselves counts too.
    /// </summary>
    private bool isSecondClick =>
        _waiting != null
        || (_input.LastClick.Number == _firstClickNumber + 1 && _input.LastClick.PauseBefore <= InputService.DoubleClickSeconds);

    [Inject]
    public void Construct(InputService input) => _input = input;

    /// <summary>A pointer was released over the view.</summary>
    protected void Touch()
    {
        if (!isSecondClick)
        {
            _firstClickNumber = _input.LastClick.Number;
            _waiting = StartRoutine(WaitForSecond());
            return;
        }
        StopWaiting();
        OnDoubleClicked?.Invoke(touchable);
    }

    protected override void OnDisabled() => StopWaiting();

    private void StopWaiting()
    {
        _firstClickNumber = null;
        _waiting?.Stop();
        _waiting = null;
    }

    private IEnumerator WaitForSecond()
    {
        yield return new Seconds(InputService.DoubleClickSeconds);
        _waiting = null;
        OnClicked?.Invoke(touchable);
    }
}
