namespace MapRoom.Missions;

public sealed class SpecialTaskNotification(IGuiWidgetLoader widgetLoader, IUserLeaderPortrait userLeaderPortrait)
    : BaseObject, ISpecialTaskNotification, IDisposable
{
    private readonly LazyWindow<ISpecialTaskNotificationWidget> _window =
        new(widgetLoader, "prefab/ui/widget/special_task_notification", widget => widget.SetLeader(userLeaderPortrait));

    public event SpecialTaskNotificationViewShownDelegate? OnNewSpecialTaskShown;
    public event SpecialTaskNotificationViewShownDelegate? OnSpecialTaskCompletedShown;
    public event SpecialTaskNotificationViewShownDelegate? OnSpecialTaskFailedShown;

    public ISpecialTaskNotificationView GetViewForNew(string taskDescription, int turns, int reward) =>
        new Message(_window, widget => widget.FillForNew(taskDescription, turns, reward), () => OnNewSpecialTaskShown?.Invoke());

    public ISpecialTaskNotificationView GetViewForCompleted(string taskDescription, int reward) =>
        new Message(_window, widget => widget.FillForCompleted(taskDescription, reward), () => OnSpecialTaskCompletedShown?.Invoke());

    public ISpecialTaskNotificationView GetViewForFailed(string taskDescription) =>
        new Message(_window, widget => widget.FillForFailed(taskDescription), () => OnSpecialTaskFailedShown?.Invoke());

    public void Dispose() => _window.Dispose();

    private sealed class Message(
        LazyWindow<ISpecialTaskNotificationWidget> window, Action<ISpecialTaskNotificationWidget> fill, Action shown)
        : ISpecialTaskNotificationView
    {
        public void Show(SpecialTaskNotificationViewClosedDelegate closedCallback) => window.Use(widget =>
        {
            fill(widget);
            widget.Show(closedCallback);
            shown();
        }, otherwise: closedCallback.Invoke);
    }
}
