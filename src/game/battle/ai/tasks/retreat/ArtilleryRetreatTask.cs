using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Pulls artillery out of the front into the safe provinces behind it, the emptiest of them first.</summary>
public sealed class ArtilleryRetreatTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province) && ProvinceCanSaveArtillery(province, player);

    protected override void OrderSourceProvinces(List<int> sourceProvinces, IPlayer player) =>
        Ranking.SortBestFirst(sourceProvinces, province => player.GetFreeSlots(province, TroopsBranch.Land), province => province);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var guns = GetRetreatArtilleryUnitsIn(state.selectedProvince, player);
        var count = Math.Min(guns.Count, player.GetFreeSlots(state.selectedProvince, TroopsBranch.Land));
        if (count <= 0)
            return true;
        Ranking.SortStrongestFirst(guns);
        foreach (var group in guns[..count].GroupBy(gun => gun.provinceId, gun => gun.unit))
            commandsExecutor.AddCommand(BattleCommandType.Relocate, group.Key, state.selectedProvince, [.. group]);
        commandsExecutor.ApplyPendingCommands();
        return true;
    }

    private bool ProvinceCanSaveArtillery(int provinceId, IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (IsBoundaryNeighbourWithArtillery(neighbour, provinceId, player))
                return player.GetFreeSlots(provinceId, TroopsBranch.Land) > 0 && !battle.HasEnemyNeighbour(provinceId, player.country.id);
        return false;
    }

    private bool IsBoundaryNeighbourWithArtillery(IProvinceNeighbour neighbour, int safeProvinceId, IPlayer player) =>
        player.army.GetTroopsAt(neighbour.provinceId).HasArtillery()
        && neighbour.CanMoveTroopsFrom(safeProvinceId, player.country.id, TroopsBranch.Land)
        && battle.HasEnemyNeighbour(neighbour.provinceId, player.country.id);

    private List<RelocatedUnit> GetRetreatArtilleryUnitsIn(int provinceId, IPlayer player)
    {
        var units = new List<RelocatedUnit>();
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (IsBoundaryNeighbourWithArtillery(neighbour, provinceId, player))
                units.AddIdleLandUnits(neighbour.provinceId, player);
        units.RemoveAll(record => !record.unit.IsArtillery());
        return units;
    }
}
