namespace MapRoom.Playback;

public sealed class NotificationsController : BaseObject, INotificationsController, IDisposable
{
    private readonly LazyWindow<INotificationsView> _window;
    private IReadOnlyList<INotificationUIInfo> _notificationsInfo = [];
    private UserReadNotification? _readNotificationCallback;
    private NotificationsWidgetClosed? _widgetClosedCallback;
    private int _activeNotificationIndex;

    public NotificationsController(IGuiWidgetLoader guiWidgetLoader) =>
        _window = new LazyWindow<INotificationsView>(guiWidgetLoader, "prefab/ui/widget/important_notifications", Connect);

    public event NotificationsWidgetShown? OnShown;
    public event NotificationSwitched? OnNotificationSwitched;

    public void Show(IReadOnlyList<INotificationUIInfo> notificationsInfo, UserReadNotification? readNotification,
        NotificationsWidgetClosed? closedCallback)
    {
        ArgumentOutOfRangeException.ThrowIfZero(notificationsInfo.Count);
        _notificationsInfo = notificationsInfo;
        _readNotificationCallback = readNotification;
        _widgetClosedCallback = closedCallback;
        _window.Use(Open, otherwise: Finish);
    }

    public void Dispose() => _window.Dispose();

    private void Connect(INotificationsView view)
    {
        view.OnPreviousButtonClicked += () => SwitchTo(view, _activeNotificationIndex - 1);
        view.OnNextButtonClicked += () => SwitchTo(view, _activeNotificationIndex + 1);
        view.OnClosed += _ => Finish();
    }

    private void Open(INotificationsView view)
    {
        ShowPage(view, index: 0);
        view.Show();
        OnShown?.Invoke(_notificationsInfo[0]);
    }

    /// <summary>A hidden button may still have the keyboard's focus.</summary>
    private void SwitchTo(INotificationsView view, int index)
    {
        if (index < 0 || index >= _notificationsInfo.Count)
            return;
        ShowPage(view, index);
        OnNotificationSwitched?.Invoke();
    }

    private void ShowPage(INotificationsView view, int index)
    {
        _activeNotificationIndex = index;
        view.FillWith(_notificationsInfo[index]);
        _readNotificationCallback?.Invoke(index);
        view.ShowPreviousNewsButton(index > 0);
        view.ShowNextNewsButton(index < _notificationsInfo.Count - 1);
    }

    /// <summary>The callback comes last, because it may open the popup again.</summary>
    private void Finish()
    {
        var closedCallback = _widgetClosedCallback;
        _notificationsInfo = [];
        _readNotificationCallback = null;
        _widgetClosedCallback = null;
        closedCallback?.Invoke();
    }
}
