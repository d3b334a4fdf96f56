namespace MapRoom.Playback;

public sealed class NotificationsWidget : GuiWidget, INotificationsView
{
    private TextLabel header = null!, description = null!;
    private Plate previousButton = null!, nextButton = null!, closeLastButton = null!;
    private ScrollArea scroll = null!;
    private InputService _input = null!;

    public event SwitchNotificationDelegate? OnPreviousButtonClicked;
    public event SwitchNotificationDelegate? OnNextButtonClicked;

    [Inject]
    public void Construct(InputService input) => _input = input;

    public void Show() => Open();

    public void FillWith(INotificationUIInfo notificationInfo)
    {
        header.Term = notificationInfo.headerId;
        description.Text = notificationInfo.description;
        scroll.ScrollToTop();
    }

    public void ShowPreviousNewsButton(bool show) => previousButton.Visible = show;

    /// <summary>On the last page the popup closes where the reader has clicked all the time.</summary>
    public void ShowNextNewsButton(bool show)
    {
        nextButton.Visible = show;
        closeLastButton.Visible = !show;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        previousButton.Click += (_, _) => TurnPage(OnPreviousButtonClicked);
        nextButton.Click += (_, _) => TurnPage(OnNextButtonClicked);
        closeLastButton.Click += (_, _) => CloseButtonClicked();
    }

    /// <summary>A double click must not turn two pages: the second would go unread.</summary>
    private void TurnPage(SwitchNotificationDelegate? turn)
    {
        turn?.Invoke();
        _input.WaitUntilSeen(InputService.SecondsToSee);
    }
}
