namespace MapRoom.Economy;

public sealed class FreeReinforcementsAtStartAbility : FreeReinforcementBonusAbility
{
    public FreeReinforcementsAtStartAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses,
        IFreeReinforcementBonusAbilityProgress progress, ReinforcementsPurchases purchases)
        : base(ability, bonuses, progress, purchases) => GrantPurchases();
}
