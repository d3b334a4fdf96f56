namespace MapRoom.Economy;

public interface IReinforcementsUnitsFactory
{
    IPlayerArmyTroopsUnit CreateUnit(TroopsUnitType unitType, int ownerCountryId);
}
