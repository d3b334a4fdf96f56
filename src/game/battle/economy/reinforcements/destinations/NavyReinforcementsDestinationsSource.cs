namespace MapRoom.Economy;

public sealed class NavyReinforcementsDestinationsSource(INavyReinforcementsLocationsProvider locations)
    : BaseObject, IReinforcementsDestinationsSource
{
    public IReadOnlyList<ReinforcementsType> supportedReinforcementsTypes { get; } = [ReinforcementsType.NavyTroops];

    /// <summary>A blockaded dock counts as none, so that the player is told why he cannot buy.</summary>
    public bool HasProvinceFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) =>
        locations.HasCountryDockProvinces(player.country.id) && GetAllDestinationsFor(player, unitType, unitsTotal).Count > 0;

    public IReadOnlyList<int> GetAllDestinationsFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) =>
        locations.GetAvailableReinforcementsDestinationProvincesFor(player.country.id);
}
