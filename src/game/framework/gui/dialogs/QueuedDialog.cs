namespace MapRoom.Framework;

/// <summary>
/// A dialog that queues its requests. A text waits until the one before was closed and its caller answered, and while the windows are
/// locked: it could not be closed, and would block the map.
/// </summary>
public abstract class QueuedDialog : PopupDialog, IUpdatable
{
    private readonly Queue<Action> _waiting = new();
    private bool _isBusy;

    public override bool holdsReplay => true;

    private bool isLocked => layer.Parent is DisplayGroup { TakesInput: false };

    public void Update(float seconds) => ShowNext();

    /// <summary>Whatever still waits will never be shown.</summary>
    public override void Dispose()
    {
        _waiting.Clear();
        base.Dispose();
    }

    protected void Enqueue(Action show)
    {
        _waiting.Enqueue(show);
        ShowNext();
    }

    protected sealed override void BecameInvisible()
    {
        soundsPlayer.PlaySound("dialog_button_click");
        try
        {
            Answer();
        }
        finally
        {
            _isBusy = false;
            ShowNext();
        }
    }

    /// <summary>Tells the caller that the dialog has closed.</summary>
    protected abstract void Answer();

    private void ShowNext()
    {
        if (_isBusy || isLocked || !_waiting.TryDequeue(out var show))
            return;
        _isBusy = true;
        show();
    }
}
