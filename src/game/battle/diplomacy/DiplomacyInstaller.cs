namespace MapRoom.Diplomacy;

public sealed class DiplomacyInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
