using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Troops and aircraft go to the base with room for them that is closest to the front.</summary>
public sealed class LandReinforcementsLocator(
    ILandReinforcementsLocationsProvider locationsProvider, ArrivalRoom room, IBattle battle, MainEnemy mainEnemy, IRandom random)
    : BaseObject, IAiReinforcementsLocator
{
    public bool CanFindLocationFor(IReinforcements reinforcements) =>
        reinforcements.type is ReinforcementsType.LandTroops or ReinforcementsType.AirTroops;

    public int SelectLocationFor(IReinforcements reinforcements, IPlayer player) =>
        locationsProvider.GetAvailableStrategicalProvincesFor(player.country.id, reinforcements.unitsType) is { Count: > 0 } bases
        && room.IsEnoughFor(reinforcements, player, bases)
        && SelectBases(reinforcements, player, ArrivalRoom.SelectRoomy(reinforcements, player, bases)) is { Count: > 0 } useful
            ? random.PickOne(useful)
            : IAiReinforcementsLocator.NoLocation;

    /// <summary>Troops that can't march to any front would stand idle for the whole war. Aircraft reach farther.</summary>
    private IReadOnlyList<int> SelectBases(IReinforcements reinforcements, IPlayer player, IReadOnlyList<int> bases)
    {
        var nearest = battle.SelectNearestToFront(bases, player, mainEnemy);
        var needsFront = reinforcements.type == ReinforcementsType.LandTroops && battle.HasCountryEnemies(player.country.id);
        return nearest.Count > 0 || needsFront ? nearest : bases;
    }
}
