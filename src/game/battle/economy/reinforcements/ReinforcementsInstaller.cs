namespace MapRoom.Economy;

/// <summary>The rules of buying and placing troops.</summary>
public sealed class ReinforcementsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
