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
        controller.OnTaskActivated += (description, turns, reward) => Queue(notification.GetViewForNew(description, turns, reward));
        controller.OnTaskCompleted += (description, reward) => Queue(notification.GetViewForCompleted(description, reward));
        controller.OnTaskFailed += description => Queue(notification.GetViewForFailed(description));
    }

    /// <summary>The battle may have been left before its new task was announced.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        if (_controller is { isTaskActivated: true, isSpecialTaskShown: false })
            Queue(_notification.GetViewForNew(_controller.activeTaskShortDescription, _controller.turnsLeft, _controller.activeTaskReward));
        yield break;
    }

    private void Queue(ISpecialTaskNotificationView view) =>
        RegisterClip(new SpecialTaskPopupMovieClip(view, _controller.NotifySpecialTaskWasShown));
}
