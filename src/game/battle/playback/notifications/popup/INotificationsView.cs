namespace MapRoom.Playback;

public delegate void SwitchNotificationDelegate();

public interface INotificationsView : IDisposable
{
    event SwitchNotificationDelegate OnPreviousButtonClicked;
    event SwitchNotificationDelegate OnNextButtonClicked;
    event GuiWidgetClosedDelegate OnClosed;

    void Show();

    void FillWith(INotificationUIInfo notificationInfo);

    void ShowPreviousNewsButton(bool show);

    void ShowNextNewsButton(bool show);
}
