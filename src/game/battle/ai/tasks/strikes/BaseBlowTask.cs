using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Strikes the most valuable enemy troops in range, from every province that reaches them.</summary>
public abstract class BaseBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BestBlowTargetSelectionTask(battle, commandsExecutor, random)
{
    /// <summary>Returns a new list of the units that this task strikes with.</summary>
    protected abstract List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops);

    /// <summary>Asked about all units that reach the province, since they strike together.</summary>
    protected abstract bool IsWorthStriking(int victimId, List<IPlayerArmyTroopsUnit> units);

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province) && player.army.GetTroopsAt(province) is { empty: false } troops && GetIdleUnits(troops).Count > 0;

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var units = GetIdleUnitsIn(state.selectedProvince, player);
        if (units.Count == 0)
            return true;
        state.targets.AddRange(SelectEnemyTargetInRange(GetRange(units), state.selectedProvince, player.country.id));
        Ranking.SortBestFirst(state.targets);
        foreach (var target in state.targets)
            if (TryStrike(target.provinceId, player))
                break;
        return true;
    }

    /// <summary>Provinces that join the strike are removed from the sources; the first source leads the strike.</summary>
    private bool TryStrike(int victimId, IPlayer player)
    {
        var supports = state.sourceProvinces.FindAll(
            province => province != state.selectedProvince && Reaches(province, victimId, player));
        int[] strikers = [state.selectedProvince, .. supports];
        if (!IsWorthStriking(victimId, [.. strikers.SelectMany(province => GetIdleUnitsIn(province, player))]))
            return false;
        foreach (var province in strikers)
            commandsExecutor.AddCommand(BattleCommandType.Blow, province, victimId, GetIdleUnitsIn(province, player));
        state.sourceProvinces.RemoveAll(supports.Contains);
        commandsExecutor.ApplyPendingCommands();
        return true;
    }

    private bool Reaches(int provinceId, int victimId, IPlayer player) =>
        GetIdleUnitsIn(provinceId, player) is { Count: > 0 } units
        && battle.GetWorldDistanceBetween(provinceId, victimId) <= GetRange(units);

    private List<IPlayerArmyTroopsUnit> GetIdleUnitsIn(int provinceId, IPlayer player) =>
        player.army.GetTroopsAt(provinceId) is { } troops ? GetIdleUnits(troops) : [];
}
