namespace MapRoom.World;

public interface IEconomyBonusesProvider
{
    int GetReinforcementsHirePrice(string reinforcementsId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType, int basePrice);

    int GetHireReinforcementsCooldown(string reinforcementsId, TroopsUnitType unitsType, int baseCooldown);

    int GetResourcesForDissolution(int baseResources, TroopsBranch branch);

    int GetResourcesIncome(int baseResources);
}
