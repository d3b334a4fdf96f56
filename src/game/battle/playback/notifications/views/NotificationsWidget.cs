namespace MapRoom.Playback;

public sealed class NotificationsWidget : GuiWidget, INotificationsView
{
    private TextLabel header = null!, description = null!;
    private Plate previousButton = null!, nextButton = null!, closeLastButton = null!;
    private ScrollArea scroll = null!;

    public event SwitchNotificationDelegate? OnPreviousButtonClicked;
    public event SwitchNotificationDelegate? OnNextButtonClicked;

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
        previousButton.Click += (_, _) => OnPreviousButtonClicked?.Invoke();
        nextButton.Click += (_, _) => OnNextButtonClicked?.Invoke();
        closeLastButton.Click += (_, _) => CloseButtonClicked();
    }
}
