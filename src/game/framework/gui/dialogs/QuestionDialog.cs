namespace MapRoom.Framework;

public sealed class QuestionDialog : QueuedDialog
{
    private Plate yes = null!, no = null!;
    private QuestionDialogClosedDelegate? _questionDialogClosedDelegate;
    private bool _questionAccepted;

    public void ShowWith(string question, bool localizeQuestion, string[]? parameters, QuestionDialogClosedDelegate? closedCallback) => Enqueue(() =>
    {
        _questionDialogClosedDelegate = closedCallback;
        _questionAccepted = false;
        ShowWith(question, localizeQuestion, parameters);
    });

    /// <summary>Every other way of closing declines.</summary>
    public void Accept()
    {
        _questionAccepted = true;
        Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        yes.Click += (_, _) => Accept();
        no.Click += (_, _) => Close();
    }

    protected override void Answer()
    {
        var closedCallback = _questionDialogClosedDelegate;
        _questionDialogClosedDelegate = null;
        closedCallback?.Invoke(_questionAccepted);
    }
}
