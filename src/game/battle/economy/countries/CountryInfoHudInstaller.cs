namespace MapRoom.Economy;

/// <summary>The windows that tell about countries.</summary>
public sealed class CountryInfoHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
