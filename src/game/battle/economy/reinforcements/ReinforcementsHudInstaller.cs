namespace MapRoom.Economy;

/// <summary>The reinforcements window and its button.</summary>
public sealed class ReinforcementsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
