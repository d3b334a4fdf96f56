using MapRoom.Commands;
using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>
/// Brings reserves from the deep interior one step closer to the front, twice a turn: to the nearest border where the enemy is strong,
/// or where the user only has to wait for his victory.
/// </summary>
public sealed class RelocateCloserToBoundaryTask(
    ITargetProvincesSelector provincesSelector, VictoryCountdown victoryCountdown, IBattle battle,
    IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    /// <summary>
    /// Of the greatest threat at any border. Reserves that went to a quieter one would be missed where the war is decided.
    /// </summary>
    private const float MainFrontThreat = 0.4f;

    /// <summary>
    /// More than a full province of infantry. Against less, whole armies would cross the country for each small war, and back.
    /// </summary>
    private const float SeriousThreat = 1500;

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

    /// <summary>Overseas reserves can't reach the main front and make for any border.</summary>
    private List<int> GetProvincesForRelocation(IPlayer player, bool hasEnemies)
    {
        var greatestThreat = GetGreatestThreat(player);
        var leastThreat = greatestThreat < SeriousThreat ? 0 : MainFrontThreat * greatestThreat;
        return (victoryCountdown.isRunning ? GetNeighboursCloserTo(province => CanStopUserFrom(province, player), player) : null)
            ?? GetNeighboursCloserTo(province => IsBoundaryProvince(province, player, hasEnemies)
                && battle.GetEnemyNeighboursStrength(province, player.country.id) >= leastThreat, player)
            ?? GetNeighboursCloserTo(province => IsBoundaryProvince(province, player, hasEnemies), player)
            ?? [];
    }

    private bool CanStopUserFrom(int provinceId, IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsEnemyProvince(neighbour.provinceId, player.country.id) && victoryCountdown.IsBrokenBy(neighbour.provinceId))
                return true;
        return false;
    }

    private float GetGreatestThreat(IPlayer player)
    {
        var greatest = 0f;
        for (var i = 0; i < player.provincesTotal; i++)
            greatest = Math.Max(greatest, battle.GetEnemyNeighboursStrength(player.GetProvinceAt(i), player.country.id));
        return greatest;
    }

    /// <summary>
    /// The closest ones, provided they are closer than the source; null if there is no way to the front. A unit that stepped back from
    /// a full province would return next turn.
    /// </summary>
    private List<int>? GetNeighboursCloserTo(Predicate<int> isFront, IPlayer player)
    {
        var front = new FrontSearch(battle, player, isFront);
        var source = state.selectedProvince;
        var ownDistance = front.GetDistanceFrom(new AiCommandPossibleTarget(source, battle), source);
        if (ownDistance == AiCommandPossibleTarget.Unreachable) // each neighbour would search the whole country in vain too
            return null;
        var closest = new List<int>();
        var shortest = ownDistance - 1;
        foreach (var target in provincesSelector.SelectNeighbourTargetsFor(source, new ProvincesFilter(player, source)))
        {
            var distance = front.GetDistanceFrom(target, source);
            if (distance > shortest)
                continue;
            if (distance < shortest)
                closest.Clear();
            shortest = distance;
            closest.Add(target.provinceId);
        }
        return closest;
    }

    private sealed class ProvincesFilter(IPlayer player, int selectedProvinceId) : ITargetNeighbourFilter
    {
        public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
            player.IsOwnerOf(neighbour.provinceId)
            && !battle.IsWaterProvince(neighbour.provinceId)
            && neighbour.CanMoveTroopsFrom(selectedProvinceId, player.country.id, TroopsBranch.Land)
            && battle.GetUnitsTotalAt(neighbour.provinceId, TroopsBranch.Land) < PlayerArmy.MAX_UNITS_IN_DIVISION;
    }
}
