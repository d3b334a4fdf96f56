namespace MapRoom.World;

public sealed class ResourcesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
