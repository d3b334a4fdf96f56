namespace MapRoom.Playback;

/// <summary>The sounds of a battle.</summary>
public sealed class SoundsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.Bind<IUnitsSoundsPlayer, NoUnitsSoundsPlayer>();
}
