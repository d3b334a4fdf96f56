using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Troops and aircraft go to the base with room for them that is closest to the front.</summary>
public sealed class LandReinforcementsLocator(
    ILandReinforcementsLocationsProvider locationsProvider, ArrivalRoom room, IBattle battle, IRandom random)
    : BaseObject, IAiReinforcementsLocator
{
    public bool CanFindLocationFor(IReinforcements reinforcements) =>
        reinforcements.type is ReinforcementsType.LandTroops or ReinforcementsType.AirTroops;

    public int SelectLocationFor(IReinforcements reinforcements, IPlayer player) =>
        locationsProvider.GetAvailableStrategicalProvincesFor(player.country.id, reinforcements.unitsType) is { Count: > 0 } bases
        && room.IsEnoughFor(reinforcements, player, bases)
            ? random.PickOne(battle.SelectNearestToFront(ArrivalRoom.SelectRoomy(reinforcements, player, bases), player))
            : IAiReinforcementsLocator.NoLocation;
}
