namespace MapRoom.Playback;

/// <summary>Reads the important news when it plays, so those made at the start of the turn are among them.</summary>
internal sealed class ImportantNotificationsMovieClip(INotificationsController controller, IBattleNotificationsQueue notificationsQueue)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        var news = Enumerable.Range(0, notificationsQueue.newImportantNotificationsCount)
            .Select(notificationsQueue.GetImportantNotificationAt)
            .ToList();
        if (news.Count == 0)
        {
            finishedCallback?.Invoke();
            return;
        }
        controller.Show(news.ConvertAll(ToPage), index => MarkRead(news[index]), () =>
        {
            notificationsQueue.ClearImportantNotifications();
            finishedCallback?.Invoke();
        });
    }

    private static NotificationUIInfo ToPage(INotificationInfo news) => new(news.headerId, news.description, news.soundName);

    private void MarkRead(INotificationInfo news) => notificationsQueue.SetNotificationRead(news.notificationTurnNumber, news.id);
}
