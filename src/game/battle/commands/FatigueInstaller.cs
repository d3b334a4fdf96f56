namespace MapRoom.Commands;

public sealed class FatigueInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
