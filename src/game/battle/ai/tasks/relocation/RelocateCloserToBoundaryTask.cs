using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Brings reserves from the deep interior one step closer to the nearest border, twice a turn.</summary>
public sealed class RelocateCloserToBoundaryTask(
    ITargetProvincesSelector provincesSelector, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    /// <summary>Cached for one choice of destinations, whose searches cross the same provinces.</summary>
    private readonly Dictionary<int, bool> _isOwnBoundary = [];

    public override bool repeatTwice => true;

    /// <summary>Units next to a border province are close enough: from there they are called to the front.</summary>
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory)
    {
        if (player.army.GetTroopsAt(province)?.HasIdleUnitsIn(TroopsBranch.Land) != true)
            return false;
        var hasEnemies = HasEnemies(memory);
        foreach (var neighbour in battle.GetProvinceNeighbours(province))
            if (battle.IsEnemyProvince(neighbour.provinceId, player.country.id)
                || IsBoundaryProvince(neighbour.provinceId, player, hasEnemies))
                return false;
        return true;
    }

    /// <summary>One relocation per step; the province is done when no unit can move.</summary>
    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var units = GetReserves(player, memory);
        if (units.Count == 0)
            return true;
        foreach (var destination in GetProvincesForRelocation(player, HasEnemies(memory)))
        {
            var freeSlots = player.GetFreeSlots(destination, TroopsBranch.Land);
            if (freeSlots <= 0 || memory.IsMarked(AiMemoryVariable.RetreatProvinces, destination))
                continue;
            Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
            commandsExecutor.ExecuteCommand(BattleCommandType.Relocate, state.selectedProvince, destination,
                units[..Math.Min(freeSlots, units.Count)]);
            return false;
        }
        return true;
    }

    private static bool HasEnemies(IAiMemory memory) => memory.GetVariable(AiMemoryVariable.HasPlayerEnemies, defaultValue: false);

    private bool IsBoundaryProvince(int provinceId, IPlayer player, bool hasEnemies)
    {
        var countryId = player.country.id;
        var neighbours = battle.GetProvinceNeighbours(provinceId);
        for (var i = 0; i < neighbours.Count; i++) // foreach would allocate an enumerator for each province
            if (neighbours[i].provinceId is var neighbour
                && IsAcrossBorder(neighbour, countryId, hasEnemies) && !battle.IsWaterProvince(neighbour))
                return true;
        return false;
    }

    private bool IsAcrossBorder(int provinceId, int playerCountryId, bool hasEnemies) => hasEnemies
        ? battle.IsEnemyProvince(provinceId, playerCountryId)
        : battle.GetProvinceOwnerId(provinceId) != playerCountryId;

    /// <summary>The rested units beyond the garrison; artillery is no part of one.</summary>
    private List<IPlayerArmyTroopsUnit> GetReserves(IPlayer player, IAiMemory memory)
    {
        var garrisons = memory.GetVariable<Dictionary<int, int>?>(AiMemoryVariable.Garrisons, defaultValue: null);
        var garrison = garrisons?.GetValueOrDefault(state.selectedProvince) ?? 0;
        var units = player.army.GetTroopsAt(state.selectedProvince).GetReserves(garrison);
        var minHealth = memory.GetVariable(AiMemoryVariable.MinIdleUnitsHealth, defaultValue: 0);
        units.RemoveAll(unit => unit.os < minHealth);
        return units;
    }

    /// <summary>
    /// The neighbours closest to a border, provided they are closer than the source. A unit that stepped back from a full province
    /// would return next turn.
    /// </summary>
    private List<int> GetProvincesForRelocation(IPlayer player, bool hasEnemies)
    {
        var source = state.selectedProvince;
        var closest = new List<int>();
        _isOwnBoundary.Clear();
        var ownDistance = GetDistanceToBorder(new AiCommandPossibleTarget(source, battle), player, hasEnemies);
        if (ownDistance == AiCommandPossibleTarget.Unreachable) // each neighbour would search the whole country in vain too
            return closest;
        var shortest = ownDistance - 1;
        foreach (var target in provincesSelector.SelectNeighbourTargetsFor(source, new ProvincesFilter(player, source)))
        {
            var distance = GetDistanceToBorder(target, player, hasEnemies);
            if (distance > shortest)
                continue;
            if (distance < shortest)
                closest.Clear();
            shortest = distance;
            closest.Add(target.provinceId);
        }
        return closest;
    }

    private int GetDistanceToBorder(AiCommandPossibleTarget start, IPlayer player, bool hasEnemies) => start.GetDistanceToNearest(
        (province, _) => province != state.selectedProvince && player.IsOwnerOf(province) && !battle.IsWaterProvince(province),
        (province, _) => IsOwnBoundary(province, player, hasEnemies));

    private bool IsOwnBoundary(int provinceId, IPlayer player, bool hasEnemies) => _isOwnBoundary.TryGetValue(provinceId, out var known)
        ? known
        : _isOwnBoundary[provinceId] = player.IsOwnerOf(provinceId) && IsBoundaryProvince(provinceId, player, hasEnemies);

    private sealed class ProvincesFilter(IPlayer player, int selectedProvinceId) : ITargetNeighbourFilter
    {
        public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
            player.IsOwnerOf(neighbour.provinceId)
            && !battle.IsWaterProvince(neighbour.provinceId)
            && neighbour.CanMoveTroopsFrom(selectedProvinceId, player.country.id, TroopsBranch.Land)
            && battle.GetUnitsTotalAt(neighbour.provinceId, TroopsBranch.Land) < PlayerArmy.MAX_UNITS_IN_DIVISION;
    }
}
