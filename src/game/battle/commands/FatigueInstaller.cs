namespace MapRoom.Commands;

/// <summary>War readiness, and what follows from its end.</summary>
public sealed class FatigueInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindSelf<CountriesReadinessChanger>(eager: true);
        container.BindInterfaces<BattleCommandFatigueCounter>();
        container.Bind<IReadinessChangeAction, CountryDefeatFatigueCounter>();
        container.Bind<IReadinessChangeAction, StartWarFatigueCounter>();
        container.Bind<IReadinessChangeAction, JoinAllianceFatigueCounter>();
        container.Bind<IFatigueFactorsRepository, FatigueFactorsRepository>();
        container.Bind<ICountrySurrenderHandler, CountrySurrenderHandler>(eager: true);
        container.Bind<ITransferProvincesHandler, TransferProvincesHandler>();
        container.Bind<IProvinceAllocationHandler, ProvinceAllocationHandler>();
    }
}
