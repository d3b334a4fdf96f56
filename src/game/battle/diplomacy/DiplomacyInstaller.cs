using MapRoom.DiplomacyAi;

namespace MapRoom.Diplomacy;

/// <summary>The order decides how a turn starts: ratings, points, blocks, truces, the computers' diplomacy, lent divisions.</summary>
public sealed class DiplomacyInstaller(BattleLayers layers) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        BindRules(container);
        BindOffers(container);
        BindWindows(container);
        if (layers.HasFlag(BattleLayers.ComputersDiplomacy))
            BindComputersMoves(container);
        else
            BindRequestsWithoutMoves(container);
        BindUserActions(container);
        BindLending(container);
        container.BindSelf<DiplomacyReasonBattleCommandsRemover>(eager: true);
        container.BindSelf<NewWarTruceBlocker>(eager: true);
        container.BindSelf<ExpiredTruceWithUserBlocker>(eager: true);
    }

    /// <summary>Whatever loads data is eager: created later, it would miss the loading.</summary>
    private static void BindRules(ServiceContainer container)
    {
        container.BindInterfaces<CountriesRelationsProvider>();
        container.Bind<IUserDiplomacyActionsAplicator, UserDiplomacyActionsAplicator>(eager: true);
        container.BindInterfaces<DiplomacyAICalculator>(eager: true);
        container.Bind<IDiplomacyActionsDurationsProvider, DiplomacyActionsDurationsProvider>(eager: true);
        container.Bind<IBattleTurnStartAction, UpdateRatingsForDiplomacyAction>(eager: true);
        container.BindInterfaces<UserDiplomacyPointsProvider>(eager: true);
        container.BindInterfaces<DiplomacyBlocksProvider>(eager: true);
        container.BindInterfaces<TruceExpirationTurnStartAction>(eager: true); // it must hear of the truces of the start relations
    }

    /// <summary>The queues are eager because they only listen. The news wait for the window, so its controller is bound here.</summary>
    private static void BindOffers(ServiceContainer container)
    {
        container.Bind<IPendingAlliesWarsQueue, PendingAlliesWarsQueue>(eager: true);
        container.Bind<IPendingAlliesWarsInfoProvider, PendingAlliesWarsInfoProvider>();
        container.Bind<IAIDiplomacyOffersInfoProvider, AIDiplomacyOffersInfoProvider>();
        container.Bind<IDiplomacyAIOfferModel, DiplomacyAIOfferModel>();
        container.Bind<IDiplomacyEventWithOptionsInfoCreator, DiplomacyEventWithOptionsInfoCreator>();
        container.Bind<IDiplomacyAIOfferController, DiplomacyAIOfferController>();
        container.Bind<IAIDiplomacyOffersQueue, AIDiplomacyOffersQueue>(eager: true);
        container.Bind<IDiplomacyAIOffersStateProvider, DiplomacyAIOffersStateProvider>();
    }

    private static void BindComputersMoves(ServiceContainer container)
    {
        container.BindInterfaces<DiplomacyEventsController>(eager: true);
        container.BindInterfaces<PlayerDynamicRatingGrowthSystem>(eager: true);
        container.Bind<IUserContainmentSystem, UserContainmentSystem>();
        container.BindInterfaces<GegemonGrowthForecastingSystem>(eager: true);
        container.Bind<IGegemonContainmentSystem, GegemonContainmentSystem>();
        container.BindInterfaces<AIToGegemonActions>(eager: true);
        container.BindInterfaces<AITruceOfferToUserAction>(eager: true);
        container.BindInterfaces<AIAllyOfferToUserAction>(eager: true);
        container.BindInterfaces<AINeutralOfferToUserAction>(eager: true);
        container.BindInterfaces<AIResourcesRequestAction>(eager: true);
        container.BindInterfaces<AIDivisionRequestAction>(eager: true);
        container.BindInterfaces<WarBetweenAIPlayersController>(eager: true);
    }

    /// <summary>The saved battle has a place for the requests even where nobody makes any.</summary>
    private static void BindRequestsWithoutMoves(ServiceContainer container)
    {
        container.Bind<IAIResourcesRequestAction, AIResourcesRequestAction>();
        container.Bind<IAIDivisionsRequestAction, AIDivisionRequestAction>();
    }

    /// <summary>Missions and abilities listen to these controllers, so they belong to the rules. Their views load on first use.</summary>
    private static void BindWindows(ServiceContainer container)
    {
        container.Bind<IDiplomacyInfoProvider, UserDiplomacyInfoProvider>();
        container.Bind<IDiplomacyModel, DiplomacyModel>();
        container.Bind<IDiplomacyController, DiplomacyController>();
        container.Bind<IDiplomacyAmountChooseModel, DiplomacyAmountChooseModel>();
        container.Bind<IDiplomacyAmountChooser, DiplomacyAmountChooser>();
        container.Bind<IDiplomacyWaitingController, DiplomacyWaitingController>();
        container.Bind<IDiplomacyHelpersController, DiplomacyHelpersController>();
    }

    private static void BindUserActions(ServiceContainer container)
    {
        container.Bind<IDiplomacyAction, StartWarDiplomacyAction>();
        container.Bind<IDiplomacyAction, RequestResourcesDiplomacyActions>();
        container.Bind<IDiplomacyAction, OfferTruceDiplomacyAction>();
        container.Bind<IDiplomacyAction, OfferResourcesDiplomacyAction>();
        container.Bind<IDiplomacyAction, OfferPeaceDiplomacyAction>();
        container.Bind<IDiplomacyAction, OfferDivisionsDiplomacyAction>();
        container.BindInterfaces<RequestDivisionsDiplomacyAction>();
        container.Bind<IDiplomacyAction, OfferAllianceDiplomacyAction>();
        container.Bind<IDiplomacyAction, LeaveAllianceDiplomacyAction>();
        container.BindInterfaces<UserAttackCountryHandler>(eager: true);
    }

    private static void BindLending(ServiceContainer container)
    {
        container.BindInterfaces<LendedDivisionsController>();
        container.Bind<IDivisionsLendingOperation, DivisionsLendingOperation>();
        container.Bind<ILendedDivisionsDistributor, LendedDivisionsDistributor>();
        container.BindSelf<AllyDivisionsPicker>(eager: true);
    }
}
