namespace MapRoom.Economy;

/// <summary>The rules of buying and placing troops.</summary>
public sealed class ReinforcementsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<PendingReinforcementsRepository>(eager: true);
        container.BindInterfaces<AddPendingReinforcements>(eager: true);
        container.Bind<IPendingReinforcementsSpawner, LandReinforcementsSpawner>(eager: true);
        container.Bind<IPendingReinforcementsSpawner, NavyReinforcementsSpawner>(eager: true);
        container.BindInterfaces<ReinforcementsRepository>(eager: true);
        container.BindInterfaces<LandReinforcementsLocationsProvider>(eager: true);
        container.BindInterfaces<NavyReinforcementsLocationsProvider>(eager: true);
        container.Bind<IReinforcementsDestinationsSource, GroundReinforcementsDestinationsSource>();
        container.Bind<IReinforcementsDestinationsSource, NavyReinforcementsDestinationsSource>();
        container.Bind<IReinforcementsDestinationsSource, LandingReinforcementsDestinationsSource>();
        container.BindSelf<ArrivalPlaces>();
        container.Bind<ILandingTroopsAttackCommandFactory, LandingTroopsAttackCommandFactory>();
        container.Bind<IReinforcementsUnitsFactory, ReinforcementsUnitsFactory>();
        container.Bind<IReinforcementsQueue, ReinforcementsQueue>();
        container.Bind<IReinforcementsInfoProvider, ReinforcementsInfoProvider>();
        container.Bind<IUserReinforcementsEventsProvider, UserReinforcementsEventsProvider>();
        container.BindSelf<CalledOffLandings>(eager: true);
    }
}
