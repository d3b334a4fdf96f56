namespace MapRoom.World;

public sealed class EconomyBonusesProvider : BonusesProvider<EconomyBonusType>, IEconomyBonusesProvider, IEconomyBonusesRegistrator
{
    public int GetReinforcementsHirePrice(
        string reinforcementsId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType, int basePrice) =>
        BonusRounding.Down(GetFinalValue<IReinforcementsHirePriceBonusParameters>(EconomyBonusType.ReinforcementsHirePrice, basePrice,
            new ReinforcementsHirePriceBonusParameters(reinforcementsId, reinforcementsType, unitsType)));

    public int GetHireReinforcementsCooldown(string reinforcementsId, TroopsUnitType unitsType, int baseCooldown) =>
        BonusRounding.Down(GetFinalValue<IReinforcementsCooldownBonusParameters>(EconomyBonusType.ReinforcementsCooldown, baseCooldown,
            new ReinforcementsCooldownBonusParameters(reinforcementsId, unitsType)));

    public int GetResourcesForDissolution(int baseResources, TroopsBranch branch) =>
        BonusRounding.Up(GetFinalValue<IReinforcementsDissolutionBonusParameters>(EconomyBonusType.DissolutionResources, baseResources,
            new ReinforcementsDissolutionBonusParameters(branch)));

    public int GetResourcesIncome(int baseResources) => BonusRounding.Up(GetFinalValue(EconomyBonusType.ResourcesIncome, baseResources));

    public float GetReinforcementsHirePriceDiscount(
        string bonusSource, string reinforcementId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType) =>
        GetBonusValue<IReinforcementsHirePriceBonusParameters>(EconomyBonusType.ReinforcementsHirePrice, bonusSource,
            new ReinforcementsHirePriceBonusParameters(reinforcementId, reinforcementsType, unitsType));

    public int GetReinforcementsCooldownBonus(string bonusSource, string reinforcementId, TroopsUnitType unitsType) =>
        BonusRounding.Up(GetBonusValue<IReinforcementsCooldownBonusParameters>(EconomyBonusType.ReinforcementsCooldown, bonusSource,
            new ReinforcementsCooldownBonusParameters(reinforcementId, unitsType)));
}
