using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Traps an enemy force: one unit blocks each province that it could fall back to, then the fewest units that reach the
/// preset's superiority attack. A plan is queued whole or not at all.
/// </summary>
public sealed class EncircleAndDestroyTask(
    IUnitsRelocationOrder relocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    private readonly Dictionary<string, float> _attackSuperiority = [];

    protected override bool useNativeProvincesAsSources => false;

    /// <summary>The superiority in percent.</summary>
    public override void AddConfig(string presetName, string parameters) =>
        _attackSuperiority.TryAdd(presetName, float.Parse(parameters, CultureInfo.InvariantCulture));

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        battle.GetProvinceTroops(province).HasFightingUnits() && commandsExecutor.MayOccupy(province);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (GetVictimRetreatProvinces(player) is not { } retreats || GetAttackParticipants(player) is not { } participants)
            return true;
        var ring = new Encirclement(battle, player, commandsExecutor, participants);
        if (!retreats.TrueForAll(ring.TryEncircle))
            return true;
        ring.EnqueueIn(relocationOrder);
        relocationOrder.EnqueueOrder(state.selectedProvince, participants);
        return true;
    }

    /// <summary>Null when even all units around the victim are too weak.</summary>
    private List<RelocatedUnit>? GetAttackParticipants(IPlayer player)
    {
        var defenders = battle.GetProvinceTroops(state.selectedProvince).GetFightingStrength();
        var units = GetPlayerUnitsAround(state.selectedProvince, player);
        Ranking.SortStrongestFirst(units);
        var strength = 0f;
        for (var i = 0; i < units.Count; i++)
        {
            strength += units[i].unit.strength;
            if (strength / defenders * 100 >= _attackSuperiority[player.behaviorPreset])
                return units[..(i + 1)];
        }
        return null;
    }

    private List<RelocatedUnit> GetPlayerUnitsAround(int provinceId, IPlayer player)
    {
        var units = new List<RelocatedUnit>();
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (player.IsOwnerOf(neighbour.provinceId) && battle.CanCross(neighbour.provinceId, provinceId, TroopsBranch.Land))
                foreach (var unit in player.army.GetTroopsAt(neighbour.provinceId).GetUnitsBeyondGuard(
                    battle.GetGuard(neighbour.provinceId, player, commandsExecutor, provinceId)))
                    units.Add(new RelocatedUnit(unit, neighbour.provinceId));
        return units;
    }

    /// <summary>The empty provinces that the defenders could retreat to; null if they have an escape that cannot be blocked.</summary>
    private List<int>? GetVictimRetreatProvinces(IPlayer player)
    {
        var victimCountryId = battle.GetProvinceOwnerId(state.selectedProvince);
        var retreats = new List<int>();
        foreach (var neighbour in battle.GetProvinceNeighbours(state.selectedProvince))
        {
            if (!neighbour.CanMoveTroopsFrom(state.selectedProvince, victimCountryId, TroopsBranch.Land)
                || !IsWayOut(neighbour.provinceId, victimCountryId))
                continue;
            if (!CanBeBlocked(neighbour.provinceId, player))
                return null;
            retreats.Add(neighbour.provinceId);
        }
        return retreats;
    }

    /// <summary>Defeated units retreat to their own provinces that have room, and to empty enemy ones.</summary>
    private bool IsWayOut(int provinceId, int victimCountryId)
    {
        var unitsTotal = battle.GetUnitsTotalAt(provinceId, TroopsBranch.Land);
        return battle.GetProvinceOwnerId(provinceId) == victimCountryId
            ? unitsTotal < PlayerArmy.MAX_UNITS_IN_DIVISION
            : unitsTotal == 0 && battle.IsEnemyProvince(provinceId, victimCountryId);
    }

    private bool CanBeBlocked(int provinceId, IPlayer player) => battle.GetUnitsTotalAt(provinceId, TroopsBranch.Land) == 0
        && (player.IsOwnerOf(provinceId)
            || (battle.IsEnemyProvince(provinceId, player.country.id) && commandsExecutor.MayOccupy(provinceId)));
}
