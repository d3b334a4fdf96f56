namespace MapRoom.Economy;

/// <summary>The reinforcements window and its button.</summary>
public sealed class ReinforcementsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<ReinforcementsDestinationSelectorView>();
        container.Bind<IReinforcementsDestinationSelector, ReinforcementsDestinationSelector>();
        container.BindInterfaces<ReinforcementsLocator>();
        container.BindInterfaces<ReinforcementsIconsRepository>(eager: true);
        container.Bind<IReinforcementsSelectorModel, ReinforcementsSelectorModel>();
        container.BindInterfaces<ReinforcementsSelector>(eager: true);
        container.BindSelf<NavyArrivalMovieProducer>(eager: true);
    }
}
