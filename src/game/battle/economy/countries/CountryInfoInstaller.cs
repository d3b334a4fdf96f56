namespace MapRoom.Economy;

/// <summary>The levels of the countries.</summary>
public sealed class CountryInfoInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindInterfaces<CountriesBattleInfoProvider>(eager: true);
}
