namespace MapRoom.Commands;

public sealed class DamageFactorsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
