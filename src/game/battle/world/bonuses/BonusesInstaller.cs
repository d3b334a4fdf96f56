namespace MapRoom.World;

public sealed class BonusesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
