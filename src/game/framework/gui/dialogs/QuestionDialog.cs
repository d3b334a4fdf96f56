namespace MapRoom.Framework;

public sealed class QuestionDialog : QueuedDialog
{
    private Plate yes = null!, no = null!;
    private TextLabel title = null!, verb = null!;
    private Picture warSign = null!;
    private QuestionsConfig _config = null!;
    private QuestionDialogClosedDelegate? _questionDialogClosedDelegate;
    private bool _questionAccepted;

    [Inject]
    public void ReadActs(ContentFolder content) => _config = Json.Read<QuestionsConfig>(content, QuestionsConfig.Address);

    public void ShowWith(string question, bool localizeQuestion, string[]? parameters, QuestionDialogClosedDelegate? closedCallback) =>
        Enqueue(() =>
    {
        _questionDialogClosedDelegate = closedCallback;
        _questionAccepted = false;
        ShowAct(_config.FindAct(question));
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

    private void ShowAct(QuestionAct? act)
    {
        title.Visible = act != null;
        title.Term = act?.title;
        verb.Term = act?.verb ?? "ui/ID_YES";
        warSign.Visible = act is { isWar: true };
        yes.SetLook(act is { isWar: true } or { isLoss: true } ? "danger" : "primary");
    }
}
