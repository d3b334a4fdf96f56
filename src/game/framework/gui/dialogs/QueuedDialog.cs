namespace MapRoom.Framework;

/// <summary>
/// A dialog that queues its requests: while it is open, further texts wait until it has closed and its caller was answered.
/// </summary>
public abstract class QueuedDialog : PopupDialog
{
    private readonly Queue<Action> _waiting = new();
    private bool _isBusy;

    public override bool holdsReplay => true;

    /// <summary>Whatever still waits will never be shown.</summary>
    public override void Dispose()
    {
        _waiting.Clear();
        base.Dispose();
    }

    protected void Enqueue(Action show)
    {
        _waiting.Enqueue(show);
        if (!_isBusy)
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
            ShowNext();
        }
    }

    /// <summary>Tells the caller that the dialog has closed.</summary>
    protected abstract void Answer();

    private void ShowNext()
    {
        _isBusy = _waiting.TryDequeue(out var show);
        show?.Invoke();
    }
}
