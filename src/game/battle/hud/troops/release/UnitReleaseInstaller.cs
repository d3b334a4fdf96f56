namespace MapRoom.Hud;

/// <summary>Disbanding a unit. The conditions are checked in the order in which they stand here.</summary>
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
