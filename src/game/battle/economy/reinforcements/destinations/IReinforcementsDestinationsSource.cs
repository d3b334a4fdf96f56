namespace MapRoom.Economy;

/// <summary>Knows where a purchase of some kinds can go.</summary>
public interface IReinforcementsDestinationsSource
{
    IReadOnlyList<ReinforcementsType> supportedReinforcementsTypes { get; }

    bool HasProvinceFor(IPlayer player, TroopsUnitType unitType, int unitsTotal);

    IReadOnlyList<int> GetAllDestinationsFor(IPlayer player, TroopsUnitType unitType, int unitsTotal);
}
