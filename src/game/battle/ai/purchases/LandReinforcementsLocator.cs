using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Troops and aircraft go to any of the country's bases.</summary>
public sealed class LandReinforcementsLocator(
    ILandReinforcementsLocationsProvider locationsProvider, ArrivalRoom room, IBattle battle, IRandom random)
    : BaseObject, IAiReinforcementsLocator
{
    public bool CanFindLocationFor(IReinforcements reinforcements) =>
        reinforcements.type is ReinforcementsType.LandTroops or ReinforcementsType.AirTroops;

    public int SelectLocationFor(IReinforcements reinforcements, IPlayer player) =>
        GetUsefulBases(reinforcements, player) is { Count: > 0 } bases && room.IsEnoughFor(reinforcements, player, bases)
            ? random.PickOne(bases)
            : IAiReinforcementsLocator.NoLocation;

    /// <summary>Troops that can't set out for any border would stand idle: no way leads there, or the next province is full.</summary>
    private List<int> GetUsefulBases(IReinforcements reinforcements, IPlayer player)
    {
        List<int> bases = [.. locationsProvider.GetAvailableStrategicalProvincesFor(player.country.id, reinforcements.unitsType)];
        if (reinforcements.type != ReinforcementsType.LandTroops)
            return bases;
        var ways = new LandWays(battle, player, IsBoundary);
        bases.RemoveAll(province => !IsBoundary(province) && ways.FindStepFrom(province) == null);
        return bases;

        bool IsBoundary(int provinceId) => battle.IsBoundary(provinceId, player.country.id);
    }
}
