namespace MapRoom.Ai;

public sealed class AiInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
