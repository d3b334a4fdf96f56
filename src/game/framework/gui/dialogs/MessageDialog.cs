namespace MapRoom.Framework;

/// <summary>A message may begin with its title, ended by <see cref="TitleEnd"/>.</summary>
public sealed class MessageDialog : QueuedDialog
{
    private const string TitleEnd = "<hr>";

    private TextLabel title = null!;
    private MessageDialogClosedDelegate? _messageDialogClosedDelegate;

    public void ShowWith(string message, bool localizeMessage, string[]? parameters, MessageDialogClosedDelegate? closedCallback) =>
        Enqueue(() =>
    {
        _messageDialogClosedDelegate = closedCallback;
        Fill(message, localizeMessage, parameters);
        SplitOffTitle();
        Open();
    });

    protected override void Answer()
    {
        var closedCallback = _messageDialogClosedDelegate;
        _messageDialogClosedDelegate = null;
        closedCallback?.Invoke();
    }

    private void SplitOffTitle()
    {
        var parts = label.Text.Split(TitleEnd, 2);
        title.Visible = parts.Length == 2;
        secondsToSee = title.Visible ? InputService.SecondsToStop : InputService.SecondsToSee; // such as the reason for a defeat
        if (title.Visible)
        {
            title.Text = parts[0];
            label.Text = parts[1];
        }
    }
}
