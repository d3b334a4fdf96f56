namespace MapRoom.Framework;

public sealed class MessageDialog : QueuedDialog
{
    private Plate close = null!;
    private MessageDialogClosedDelegate? _messageDialogClosedDelegate;

    public void ShowWith(string message, bool localizeMessage, string[]? parameters, MessageDialogClosedDelegate? closedCallback) => Enqueue(() =>
    {
        _messageDialogClosedDelegate = closedCallback;
        ShowWith(message, localizeMessage, parameters);
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        close.Click += (_, _) => Close();
    }

    protected override void Answer()
    {
        var closedCallback = _messageDialogClosedDelegate;
        _messageDialogClosedDelegate = null;
        closedCallback?.Invoke();
    }
}
