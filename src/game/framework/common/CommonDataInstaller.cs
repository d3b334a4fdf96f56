namespace MapRoom.Framework;

/// <summary>The services that the menus and the battles share.</summary>
public sealed class CommonDataInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
