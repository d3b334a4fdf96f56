namespace MapRoom.Economy;

/// <summary>Turns a purchase into units. The buyer pays and locks the offer himself.</summary>
public interface IReinforcementsQueue
{
    /// <summary>Landing troops become an attack of the acting player; all others arrive when the next turn starts.</summary>
    void Enqueue(
        ReinforcementsType reinforcementsType, int ownerCountryId, TroopsUnitType unitType, int unitsAmount, int destinationProvinceId);
}
