namespace MapRoom.Events;

/// <summary>Shows events to the player and takes the answer.</summary>
public sealed class EventsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<EventsWithOptionsController>();
        container.BindInterfaces<EventsMovieClipProducer>(eager: true);
    }
}
