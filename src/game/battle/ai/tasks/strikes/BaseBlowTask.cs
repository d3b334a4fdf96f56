using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Strikes the most valuable enemy troops in range, from every province that reaches them.</summary>
public abstract class BaseBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BestBlowTargetSelectionTask(battle, commandsExecutor, random)
{
    protected abstract bool canAttackWaterProvinces { get; }

    /// <summary>Returns a new list of the units that this task strikes with.</summary>
    protected abstract List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops);

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province) && player.army.GetTroopsAt(province) is { empty: false } troops && GetIdleUnits(troops).Count > 0;

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var units = GetIdleUnitsIn(state.selectedProvince, player);
        if (units.Count == 0)
            return true;
        foreach (var target in SelectEnemyTargetInRange(GetRange(units), state.selectedProvince, player.country.id))
            if (canAttackWaterProvinces || !battle.IsWaterProvince(target.provinceId))
                state.targets.Add(target);
        if (state.targets.Count == 0)
            return true;
        Ranking.SortBestFirst(state.targets);
        var victimId = state.targets[0].provinceId;
        commandsExecutor.AddCommand(BattleCommandType.Blow, state.selectedProvince, victimId, units);
        AddSupportToAttack(victimId, player);
        commandsExecutor.ApplyPendingCommands();
        return true;
    }

    /// <summary>Provinces that join the strike are removed from the sources; the first source leads the strike.</summary>
    private void AddSupportToAttack(int victimId, IPlayer player)
    {
        for (var i = state.sourceProvinces.Count - 1; i > 0; i--)
        {
            var province = state.sourceProvinces[i];
            var units = GetIdleUnitsIn(province, player);
            if (units.Count == 0 || battle.GetWorldDistanceBetween(province, victimId) > GetRange(units))
                continue;
            commandsExecutor.AddCommand(BattleCommandType.Blow, province, victimId, units);
            state.sourceProvinces.RemoveAt(i);
        }
    }

    private List<IPlayerArmyTroopsUnit> GetIdleUnitsIn(int provinceId, IPlayer player) =>
        player.army.GetTroopsAt(provinceId) is { } troops ? GetIdleUnits(troops) : [];
}
