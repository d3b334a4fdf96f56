namespace MapRoom.Playback;

/// <summary>Ends each replay with the important news. The first clip shows those that a restored battle has left unread.</summary>
public sealed class NotificationsMovieClipProducer : MovieClipProducer
{
    private readonly IBattleNotificationsQueue _notificationsQueue;
    private readonly INotificationsController _notificationsController;

    public NotificationsMovieClipProducer(
        IBattle battle, IStartTutorial startTutorial, IBattleNotificationsQueue notificationsQueue, INotificationsController controller)
    {
        (_notificationsQueue, _notificationsController) = (notificationsQueue, controller);
        if (startTutorial.completed)
            battle.OnNewTurnStarted += RegisterPopup;
    }

    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        RegisterPopup();
        yield break;
    }

    private void RegisterPopup() => RegisterClip(new ImportantNotificationsMovieClip(_notificationsController, _notificationsQueue));
}
