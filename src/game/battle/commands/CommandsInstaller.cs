namespace MapRoom.Commands;

public sealed class CommandsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
