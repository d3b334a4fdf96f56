using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Brings reserves one step closer to what the user must take, or else to the nearest border, twice a turn. They stop one province
/// before it: from there they are called to where they are needed.
/// </summary>
public sealed class RelocateCloserToBoundaryTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    public override bool repeatTwice => true;

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province)
        && player.army.GetTroopsAt(province)?.HasIdleUnitsIn(TroopsBranch.Land) == true
        && !battle.IsBoundary(province, player.country.id);

    /// <summary>One relocation per step; the province is done when no unit can move.</summary>
    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (state.firstExecution) // no border moves while the task runs
            memory.SetVariable(AiMemoryVariable.WaysToBoundary, new LandWays(battle, player, IsBoundary));
        var units = player.army.GetTroopsAt(state.selectedProvince)
            .GetReserves(battle.GetGuard(state.selectedProvince, player, commandsExecutor));
        var minHealth = memory.GetVariable(AiMemoryVariable.MinIdleUnitsHealth, defaultValue: 0);
        units.RemoveAll(unit => unit.os < minHealth);
        if (units.Count == 0 || commandsExecutor.IsWantedByUser(state.selectedProvince)
            || SelectDestination(player, memory.GetVariable<LandWays>(AiMemoryVariable.WaysToBoundary, null!)) is not { } destination)
            return true;
        Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
        var count = Math.Min(player.GetFreeSlots(destination, TroopsBranch.Land), units.Count);
        commandsExecutor.ExecuteCommand(BattleCommandType.Relocate, state.selectedProvince, destination, units[..count]);
        return false;
    }

    private int? SelectDestination(IPlayer player, LandWays waysToBoundary) =>
        new LandWays(battle, player, province => IsWantedByUser(province, player)).FindStepFrom(state.selectedProvince)
        ?? (waysToBoundary.FindStepFrom(state.selectedProvince) is { } step && !IsBoundary(step) ? step : null);

    private bool IsWantedByUser(int provinceId, IPlayer player) =>
        commandsExecutor.IsWantedByUser(provinceId) && player.GetFreeSlots(provinceId, TroopsBranch.Land) > 0;

    private bool IsBoundary(int provinceId) => battle.IsBoundary(provinceId, battle.currentPlayer.country.id);
}
