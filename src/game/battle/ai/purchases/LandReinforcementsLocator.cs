using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Troops and aircraft go to any of the country's bases.</summary>
public sealed class LandReinforcementsLocator(ILandReinforcementsLocationsProvider locationsProvider, ArrivalRoom room, IRandom random)
    : BaseObject, IAiReinforcementsLocator
{
    public bool CanFindLocationFor(IReinforcements reinforcements) =>
        reinforcements.type is ReinforcementsType.LandTroops or ReinforcementsType.AirTroops;

    public int SelectLocationFor(IReinforcements reinforcements, IPlayer player) =>
        locationsProvider.GetAvailableStrategicalProvincesFor(player.country.id, reinforcements.unitsType) is { Count: > 0 } bases
        && room.IsEnoughFor(reinforcements, player, bases)
            ? random.PickOne(bases)
            : IAiReinforcementsLocator.NoLocation;
}
