namespace MapRoom.Playback;

/// <summary>The playback of a battle.</summary>
public sealed class MoviesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
