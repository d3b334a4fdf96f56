namespace MapRoom.Framework;

public sealed class MessageDialog : QueuedDialog
{
    private MessageDialogClosedDelegate? _messageDialogClosedDelegate;

    public void ShowWith(string message, bool localizeMessage, string[]? parameters, MessageDialogClosedDelegate? closedCallback) => Enqueue(() =>
    {
        _messageDialogClosedDelegate = closedCallback;
        ShowWith(message, localizeMessage, parameters);
    });

    protected override void Answer()
    {
        var closedCallback = _messageDialogClosedDelegate;
        _messageDialogClosedDelegate = null;
        closedCallback?.Invoke();
    }
}
