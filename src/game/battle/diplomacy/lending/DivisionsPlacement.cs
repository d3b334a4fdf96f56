using MapRoom.Commands;

namespace MapRoom.Diplomacy;

/// <summary>Finds room for a group of land units in a country.</summary>
internal sealed class DivisionsPlacement(IBattle battle, IBattleCommandsQueue commandsQueue)
{
    /// <summary>Units that the owner has ordered there keep their places, or the province would overflow when they arrive.</summary>
    public int GetEmptySlotsAmountOn(int provinceId)
    {
        if (battle.IsWaterProvince(provinceId))
            return 0;
        var standing = battle.GetProvinceTroops(provinceId)?.GetUnitsTotal(TroopsBranch.Land) ?? 0;
        var arriving = battle.currentPlayer.IsOwnerOf(provinceId) ? commandsQueue.GetUnitsTotalMovingTo(provinceId, TroopsBranch.Land) : 0;
        return Math.Max(PlayerArmy.MAX_UNITS_IN_DIVISION - standing - arriving, 0);
    }

    /// <summary>
    /// The nearest province that takes the whole group, however far. Failing that, the group is split over the nearest ones,
    /// and the plan may hold fewer places than units.
    /// </summary>
    public List<(int ProvinceId, int Units)> GetClosestProvincesToPlace(
        IPlayer provincesOwner, IEnumerable<int> possibleProvinces, int unitsAmount)
    {
        var split = new List<(int, int)>();
        var unplanned = unitsAmount;
        var allLand = provincesOwner.GetAllProvinces(LandProvincesFilter.FILTER_ID);
        foreach (var provinceId in Spread(provincesOwner, possibleProvinces).Union(allLand))
        {
            var free = GetEmptySlotsAmountOn(provinceId);
            if (free >= unitsAmount)
                return [(provinceId, unitsAmount)];
            var units = Math.Min(free, unplanned);
            if (units > 0)
                split.Add((provinceId, units));
            unplanned -= units;
        }
        return split;
    }

    /// <summary>Breadth first through the owner's provinces, his seas included.</summary>
    private IEnumerable<int> Spread(IPlayer owner, IEnumerable<int> starts)
    {
        var waiting = new Queue<int>(starts);
        var reached = new HashSet<int>(waiting);
        while (waiting.TryDequeue(out var provinceId))
        {
            yield return provinceId;
            foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
                if (owner.IsOwnerOf(neighbour.provinceId) && reached.Add(neighbour.provinceId))
                    waiting.Enqueue(neighbour.provinceId);
        }
    }
}
