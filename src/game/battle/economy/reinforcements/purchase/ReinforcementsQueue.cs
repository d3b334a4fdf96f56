namespace MapRoom.Economy;

public sealed class ReinforcementsQueue(
    IReinforcementsUnitsFactory unitsFactory, ILandingTroopsAttackCommandFactory landings, IPendingReinforcementsRepository pending)
    : BaseObject, IReinforcementsQueue
{
    public void Enqueue(
        ReinforcementsType reinforcementsType, int ownerCountryId, TroopsUnitType unitType, int unitsAmount, int destinationProvinceId)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(unitsAmount);
        var units = new IPlayerArmyTroopsUnit[unitsAmount];
        for (var i = 0; i < units.Length; i++)
            units[i] = unitsFactory.CreateUnit(unitType, ownerCountryId);
        if (reinforcementsType == ReinforcementsType.LandingTroops)
            landings.CreateAttackMove(destinationProvinceId, units);
        else
            pending.AddReinforcements(new ReinforcementsInfo(ownerCountryId, destinationProvinceId, units));
    }
}
