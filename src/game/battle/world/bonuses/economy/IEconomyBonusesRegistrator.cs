namespace MapRoom.World;

public interface IEconomyBonusesRegistrator : IBonusesRegistator<EconomyBonusType>
{
    float GetReinforcementsHirePriceDiscount(
        string bonusSource, string reinforcementId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType);

    int GetReinforcementsCooldownBonus(string bonusSource, string reinforcementId, TroopsUnitType unitsType);
}
