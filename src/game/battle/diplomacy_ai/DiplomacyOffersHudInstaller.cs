namespace MapRoom.DiplomacyAi;

/// <summary>Shows the offers and requests of computer players and takes the answer.</summary>
public sealed class DiplomacyOffersHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
