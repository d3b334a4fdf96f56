namespace MapRoom.Diplomacy;

public sealed class DiplomacyInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<CountriesRelationsProvider>();
        container.Bind<IBattleTurnStartAction, DiplomacyAi.UpdateRatingsForDiplomacyAction>(eager: true);
        container.BindInterfaces<TruceExpirationTurnStartAction>(eager: true); // it must hear of the truces of the start relations
        container.Bind<ILendedDivisionsController, NoLendedDivisionsController>();
        container.Bind<IPendingAlliesWarsInfoProvider, NoPendingAlliesWars>();
        container.BindInterfaces<UserAttackCountryHandler>(eager: true);
    }
}
