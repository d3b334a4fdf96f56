namespace MapRoom.Hud;

/// <summary>Binds unit disbanding. The conditions are checked in binding order.</summary>
public sealed class UnitReleaseInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IReleaseUnitsIncomeProvider, ReleaseUnitsIncomeProvider>();
        container.Bind<IReleaseUnitCondition, NoLentReleaseUnitCondition>();
        container.Bind<IReleaseUnitCondition, NoCommandsReleaseUnitCondition>();
        container.Bind<IReleaseUnitCondition, EnoughTerritoryAroundReleaseUnitCondition>();
        container.Bind<IReleaseUnitCondition, UserAcceptPriceReleaseUnitCondition>();
        container.Bind<IUnitsReleaseValidator, UnitsReleaseValidator>();
        container.Bind<IUnitsReleaseOrder, UnitsReleaseOrder>();
        container.Bind<ITroopsUnitsSeller, UserTroopsUnitsSeller>();
    }
}
