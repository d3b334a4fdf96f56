using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Ships go to any sea beside one of the country's docks.</summary>
public sealed class NavyReinforcementsLocator(INavyReinforcementsLocationsProvider locationsProvider, ArrivalRoom room, IRandom random)
    : BaseObject, IAiReinforcementsLocator
{
    public bool CanFindLocationFor(IReinforcements reinforcements) => reinforcements.type == ReinforcementsType.NavyTroops;

    public int SelectLocationFor(IReinforcements reinforcements, IPlayer player) =>
        locationsProvider.GetAvailableReinforcementsDestinationProvincesFor(player.country.id) is { Count: > 0 } seas
        && room.IsEnoughFor(reinforcements, player, seas)
            ? random.PickOne(seas)
            : IAiReinforcementsLocator.NoLocation;
}
