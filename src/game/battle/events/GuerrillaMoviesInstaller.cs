namespace MapRoom.Events;

/// <summary>Shows uprisings, after the news of the turn.</summary>
public sealed class GuerrillaMoviesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<GuerrillaUprisingMovieClipProducer>(eager: true);
}
