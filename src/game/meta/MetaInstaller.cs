namespace MapRoom.Meta;

/// <summary>The services of the menus.</summary>
public sealed class MetaInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
