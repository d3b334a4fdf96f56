namespace MapRoom.Economy;

public sealed class ReinforcementsQueue(
    IReinforcementsUnitsFactory unitsFactory, ILandingTroopsAttackCommandFactory landings, IPendingReinforcementsRepository pending)
    : BaseObject, IReinforcementsQueue
{
    public void Enqueue(
        ReinforcementsType reinforcementsType, int ownerCountryId, TroopsUnitType unitType, int unitsAmount, int destinationProvinceId)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(unitsAmount);
        var units = Enumerable.Range(0, unitsAmount).Select(_ => unitsFactory.CreateUnit(unitType, ownerCountryId)).ToArray();
        if (reinforcementsType == ReinforcementsType.LandingTroops)
            landings.CreateAttackMove(destinationProvinceId, units);
        else
            pending.AddReinforcements(new ReinforcementsInfo(ownerCountryId, destinationProvinceId, units));
    }
}
