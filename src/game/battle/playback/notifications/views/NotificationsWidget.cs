using Myra.Graphics2D.UI;

namespace MapRoom.Playback;

public sealed class NotificationsWidget : GuiWidget, INotificationsView
{
    private TextLabel header = null!, description = null!;
    private Plate previousButton = null!, nextButton = null!;
    private ScrollArea scroll = null!;
    private Widget paging = null!;

    public event SwitchNotificationDelegate? OnPreviousButtonClicked;
    public event SwitchNotificationDelegate? OnNextButtonClicked;

    public void Show() => Open();

    public void FillWith(INotificationUIInfo notificationInfo)
    {
        header.Term = notificationInfo.headerId;
        description.Text = notificationInfo.description;
        scroll.ScrollToTop();
    }

    public void ShowPreviousNewsButton(bool show) => ShowButton(previousButton, show);

    public void ShowNextNewsButton(bool show) => ShowButton(nextButton, show);

    protected override void OnCreated()
    {
        base.OnCreated();
        previousButton.Click += (_, _) => OnPreviousButtonClicked?.Invoke();
        nextButton.Click += (_, _) => OnNextButtonClicked?.Invoke();
    }

    private void ShowButton(Plate button, bool show)
    {
        button.Visible = show;
        paging.Visible = previousButton.Visible || nextButton.Visible;
    }
}
