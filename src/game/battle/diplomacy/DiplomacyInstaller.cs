using MapRoom.DiplomacyAi;

namespace MapRoom.Diplomacy;

/// <summary>The order decides how a turn starts: ratings, points, blocks, truces, the computers' diplomacy, lent divisions.</summary>
public sealed class DiplomacyInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        BindRules(container);
        container.Bind<IPendingAlliesWarsInfoProvider, NoPendingAlliesWars>();
        BindWindows(container);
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
