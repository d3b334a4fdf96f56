namespace MapRoom.Economy;

public sealed class GroundReinforcementsDestinationsSource(ILandReinforcementsLocationsProvider locations)
    : BaseObject, IReinforcementsDestinationsSource
{
    public IReadOnlyList<ReinforcementsType> supportedReinforcementsTypes { get; } =
        [ReinforcementsType.AirTroops, ReinforcementsType.LandTroops];

    public bool HasProvinceFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) =>
        locations.HasCountryStrategicalProvinces(player.country.id, unitType);

    public IReadOnlyList<int> GetAllDestinationsFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) =>
        locations.GetAvailableStrategicalProvincesFor(player.country.id, unitType);
}
