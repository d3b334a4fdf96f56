namespace MapRoom.Playback;

/// <summary>The clips that follow those of every other subsystem.</summary>
public sealed class ClosingMoviesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindSelf<WaterProvincesRemoverMovieProducer>(eager: true);
    }
}
