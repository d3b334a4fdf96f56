namespace MapRoom.DiplomacyAi;

/// <summary>
/// Shows the offers and requests of computer players and takes the answer. The producers must be created after the turn-start
/// actions and the restore, which bring what they show.
/// </summary>
public sealed class DiplomacyOffersHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IAIResourcesRequestModel, AIResourcesRequestModel>();
        container.Bind<IAIResourcesRequestController, AIResourcesRequestController>();
        container.Bind<IAIDivisionsRequestModel, AIDivisionsRequestModel>();
        container.Bind<IAIDivisionsRequestController, AIDivisionsRequestController>();
        container.BindInterfaces<DiplomacyAIOfferMovieProducer>(eager: true);
        container.BindInterfaces<AIResourcesRequestMovieProducer>(eager: true);
        container.BindInterfaces<AIDivisionRequestMovieProducer>(eager: true);
    }
}
