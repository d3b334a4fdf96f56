namespace MapRoom.Economy;

public sealed class ReinforcementsUnitsFactory(ITroopsUnitsFactory unitsFactory, IPlayer userPlayer)
    : BaseObject, IReinforcementsUnitsFactory
{
    public IPlayerArmyTroopsUnit CreateUnit(TroopsUnitType unitType, int ownerCountryId) =>
        unitsFactory.CreateUnit(unitType, ownerCountryId, forUserPlayer: ownerCountryId == userPlayer.country.id)
        ?? throw new InvalidOperationException($"Country {ownerCountryId} has no units of the type {unitType} in this battle");
}
