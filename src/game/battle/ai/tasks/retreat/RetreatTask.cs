namespace MapRoom.Ai;

/// <summary>
/// Gives up a front province when the enemy around it is too strong. The strongest units get away first. The country's own capital
/// and what decides the user's mission are held to the last, every other province by its guard.
/// </summary>
public sealed class RetreatTask(
    IUnitsRelocationOrder relocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    private readonly Dictionary<string, SuperiorityChances> _retreatChances = [];

    public override void AddConfig(string presetName, string parameters) =>
        _retreatChances.TryAdd(presetName, SuperiorityChances.Parse(parameters));

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        player.army.GetTroopsAt(province).GetLandUnitsTotal() > 0
        && battle.HasEnemyNeighbour(province, player.country.id)
        && !battle.IsOwnCapital(province, player)
        && !commandsExecutor.IsWantedByUser(province);

    /// <summary>Artillery on its own has no strength: it retreats even from an empty front.</summary>
    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var troops = player.army.GetTroopsAt(state.selectedProvince);
        if (WouldAbandonUnits(troops))
            return true;
        var ownStrength = troops.GetFightingStrength();
        var danger = 100 * battle.GetEnemyNeighboursStrength(state.selectedProvince, player.country.id) / ownStrength;
        if (ShouldPerformAction(danger, _retreatChances[player.behaviorPreset]))
        {
            SaveUnits(player, memory);
            memory.Mark(AiMemoryVariable.GivenUpProvinces, [state.selectedProvince]);
        }
        return true;
    }

    /// <summary>Those that have no moves left, or have just fallen back to here.</summary>
    private static bool WouldAbandonUnits(IPlayerArmyTroops? troops) =>
        troops != null && troops.GetIdleUnits(TroopsBranch.Land).Count < troops.GetLandUnitsTotal();

    private void SaveUnits(IPlayer player, IAiMemory memory)
    {
        var guard = battle.GetGuard(state.selectedProvince, player, commandsExecutor);
        var units = player.army.GetTroopsAt(state.selectedProvince).GetReserves(guard)
            .ConvertAll(unit => new RelocatedUnit(unit, state.selectedProvince));
        Ranking.SortStrongestFirst(units);
        foreach (var province in GetRefuges(player, memory))
        {
            var count = Math.Min(units.Count, player.GetFreeSlots(province, TroopsBranch.Land));
            if (count <= 0)
                continue;
            relocationOrder.EnqueueOrder(province, units[..count]);
            units.RemoveRange(0, count);
        }
    }

    private List<int> GetRefuges(IPlayer player, IAiMemory memory) => battle.GetOwnLandAround(state.selectedProvince, player)
        .FindAll(province => !memory.IsMarked(AiMemoryVariable.GivenUpProvinces, province));
}
