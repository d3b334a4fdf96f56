namespace MapRoom.Ai;

/// <summary>
/// Gives up a front province when the enemy around it is too strong: its ranges are his strength in percent of its own. The strongest
/// units get away first.
/// </summary>
public sealed class RetreatTask(
    IUnitsRelocationOrder relocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    private readonly Dictionary<string, SuperiorityChances> _retreatChances = [];

    public override void AddConfig(string presetName, string parameters) =>
        _retreatChances.TryAdd(presetName, SuperiorityChances.Parse(parameters));

    /// <summary>There is no retreat if it would abandon units that have no moves left.</summary>
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        player.army.GetTroopsAt(province) is { } troops && troops.GetLandUnitsTotal() > 0
        && battle.HasEnemyNeighbour(province, player.country.id)
        && troops.GetIdleUnits(TroopsBranch.Land).Count == troops.GetLandUnitsTotal();

    /// <summary>Artillery on its own has no strength: it retreats even from an empty front.</summary>
    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var ownStrength = player.army.GetTroopsAt(state.selectedProvince).GetFightingStrength();
        var danger = 100 * battle.GetEnemyNeighboursStrength(state.selectedProvince, player.country.id) / ownStrength;
        if (ShouldPerformAction(danger, _retreatChances[player.behaviorPreset]))
            SaveUnits(player);
        return true;
    }

    private void SaveUnits(IPlayer player)
    {
        var units = new List<RelocatedUnit>();
        units.AddIdleLandUnits(state.selectedProvince, player);
        Ranking.SortStrongestFirst(units);
        foreach (var province in battle.GetOwnLandAround(state.selectedProvince, player))
        {
            var count = Math.Min(units.Count, player.GetFreeSlots(province, TroopsBranch.Land));
            if (count <= 0)
                continue;
            relocationOrder.EnqueueOrder(province, units[..count]);
            units.RemoveRange(0, count);
        }
    }
}
