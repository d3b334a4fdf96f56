namespace MapRoom.Economy;

/// <summary>The page of each country.</summary>
public sealed class CountryInfoHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IFullCountryInfoModel, FullCountryInfoModel>();
        container.BindInterfaces<FullCountryInfoController>(eager: true);
    }
}
