using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Makes room behind a province that the enemy may take, since a beaten unit with nowhere to fall back to is lost. The weakest
/// units behind it go one step further back; the threatened ones stay.
/// </summary>
public sealed class RescueEncircledTask(
    IUnitsRelocationOrder relocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        battle.HasTroopsAt(province) && battle.GetEnemyNeighboursStrength(province, player.country.id) > 0;

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (player.army.GetTroopsAt(state.selectedProvince).GetFightingStrength()
            > battle.GetEnemyNeighboursStrength(state.selectedProvince, player.country.id))
            return true;
        var behind = battle.GetOwnLandAround(state.selectedProvince, player);
        var missingSlots = battle.GetProvinceTroops(state.selectedProvince).GetFightingUnitsTotal() - GetSlotNearToRetreat(behind, player);
        if (missingSlots > 0)
            FreeSlotsForRetreat(missingSlots, behind, player);
        return true;
    }

    private static int GetSlotNearToRetreat(List<int> behind, IPlayer player)
    {
        var slots = 0;
        foreach (var province in behind)
            slots += player.GetFreeSlots(province, TroopsBranch.Land);
        return slots;
    }

    private void FreeSlotsForRetreat(int slotsTotal, List<int> behind, IPlayer player)
    {
        var relocations = new OrderedDictionary<int, List<RelocatedUnit>>();
        var units = GetRelocatedUnits(behind, player);
        for (var i = units.Count - 1; i >= 0 && slotsTotal > 0; i--)
        {
            if (GetProvinceToRelocateUnitFrom(units[i].provinceId, relocations, player) is not { } destination)
                continue;
            relocations.TryAdd(destination, []);
            relocations[destination].Add(units[i]);
            slotsTotal--;
        }
        foreach (var (destination, movedUnits) in relocations)
            relocationOrder.EnqueueOrder(destination, movedUnits);
    }

    /// <summary>Strongest first. Units that hold a front themselves stay.</summary>
    private List<RelocatedUnit> GetRelocatedUnits(List<int> behind, IPlayer player)
    {
        var units = new List<RelocatedUnit>();
        foreach (var province in behind)
            if (!battle.HasEnemyNeighbour(province, player.country.id))
                units.AddIdleLandUnits(province, player);
        Ranking.SortStrongestFirst(units);
        return units;
    }

    private int? GetProvinceToRelocateUnitFrom(
        int sourceProvinceId, OrderedDictionary<int, List<RelocatedUnit>> relocations, IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(sourceProvinceId))
        {
            var province = neighbour.provinceId;
            if (player.IsOwnerOf(province)
                && neighbour.CanMoveTroopsFrom(sourceProvinceId, player.country.id, TroopsBranch.Land)
                && !battle.IsEndangered(province, player)
                && player.GetFreeSlots(province, TroopsBranch.Land) > (relocations.GetValueOrDefault(province)?.Count ?? 0))
                return province;
        }
        return null;
    }
}
