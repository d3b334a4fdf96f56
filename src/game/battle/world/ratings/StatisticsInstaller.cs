namespace MapRoom.World;

public sealed class StatisticsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
