namespace MapRoom.Playback;

/// <summary>
/// Reads the important news when it plays, so those made at the start of the turn are among them. News with the same title share
/// a page: a turn of war can cost many provinces.
/// </summary>
internal sealed class ImportantNotificationsMovieClip(INotificationsController controller, IBattleNotificationsQueue notificationsQueue)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        var pages = Enumerable.Range(0, notificationsQueue.newImportantNotificationsCount)
            .Select(notificationsQueue.GetImportantNotificationAt)
            .GroupBy(news => news.headerId)
            .Select(news => news.ToArray())
            .ToList();
        if (pages.Count == 0)
        {
            finishedCallback?.Invoke();
            return;
        }
        controller.Show(pages.ConvertAll(ToPage), index => Array.ForEach(pages[index], MarkRead), () =>
        {
            notificationsQueue.ClearImportantNotifications();
            finishedCallback?.Invoke();
        });
    }

    private static NotificationUIInfo ToPage(INotificationInfo[] news) =>
        new(news[0].headerId, string.Join("<br>", news.Select(it => it.description)), news[0].soundName);

    private void MarkRead(INotificationInfo news) => notificationsQueue.SetNotificationRead(news.notificationTurnNumber, news.id);
}
