namespace MapRoom.Playback;

/// <summary>The news popup's place in the replay: after the events and the offers.</summary>
public sealed class NotificationsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<NotificationsMovieClipProducer>(eager: true);
}
