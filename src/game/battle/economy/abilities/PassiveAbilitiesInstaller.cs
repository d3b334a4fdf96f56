namespace MapRoom.Economy;

/// <summary>The abilities that give each country its character.</summary>
public sealed class PassiveAbilitiesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
