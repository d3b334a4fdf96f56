using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>The messages wait for the next playback; none of them starts one.</summary>
public sealed class SpecialTasksMovieClipsProducer : MovieClipProducer
{
    private readonly ISpecialTaskNotification _notification;
    private readonly IActiveSpecialTaskController _controller;

    public SpecialTasksMovieClipsProducer(ISpecialTaskNotification notification, IActiveSpecialTaskController controller)
    {
        _notification = notification;
        _controller = controller;
        controller.OnTaskActivated += (description, turns, reward) => QueueNew(description, turns, reward);
        controller.OnTaskCompleted += (description, reward) => Queue(notification.GetViewForCompleted(description, reward));
        controller.OnTaskFailed += description => Queue(notification.GetViewForFailed(description));
    }

    /// <summary>The battle may have been left before its new task was announced.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        if (_controller is { isTaskActivated: true, isSpecialTaskShown: false })
            QueueNew(_controller.activeTaskShortDescription, _controller.turnsLeft, _controller.activeTaskReward);
        yield break;
    }

    /// <summary>Only this message announces the active task: the one before it may tell how the last task ended.</summary>
    private void QueueNew(string description, int turns, int reward) =>
        Queue(_notification.GetViewForNew(description, turns, reward), _controller.NotifySpecialTaskWasShown);

    private void Queue(ISpecialTaskNotificationView view, SpecialTaskShownDelegate? shownCallback = null) =>
        RegisterClip(new SpecialTaskPopupMovieClip(view, shownCallback));
}
