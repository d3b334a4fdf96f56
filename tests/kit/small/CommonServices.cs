namespace MapRoom.Tests.Kit;

public sealed class CommonServices : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<CountriesRepository>(eager: true);
        container.Bind<IPassiveAbilitiesLocalizator, PassiveAbilitiesLocalizator>();
        container.BindInterfaces<CountriesInfoRepository>(eager: true);
        container.BindInterfaces<GeneralGameConfig>(eager: true);
        container.BindInstance(new Stub<IProvincesLocalizator>().With(nameof(IProvincesLocalizator.GetProvinceName), "province").Object);
        container.BindInstance(new Stub<IUnitsLocalizator>().With(nameof(IUnitsLocalizator.GetNameOfUnitsType), "unit").Object);
        container.Bind<ITaskParser, TaskParser>();
    }
}
