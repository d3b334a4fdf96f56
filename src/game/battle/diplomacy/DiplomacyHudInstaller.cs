namespace MapRoom.Diplomacy;

/// <summary>What diplomacy cannot do without the map and the HUD.</summary>
public sealed class DiplomacyHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IDivisionsToLendSelector, DivisionsToLendSelector>();
    }
}
