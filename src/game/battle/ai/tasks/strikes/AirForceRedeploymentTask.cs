using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Flies aircraft that stand at the front, or reach no enemy, to the rear province from which they threaten most.</summary>
public sealed class AirForceRedeploymentTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BestBlowTargetSelectionTask(battle, commandsExecutor, random)
{
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province)
        && player.army.GetTroopsAt(province) is { } troops && troops.HasIdleUnitsIn(TroopsBranch.Air)
        && (battle.HasEnemyNeighbour(province, player.country.id) || NoEnemyTroopsInRange(troops, province, player.country.id));

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (player.army.GetTroopsAt(state.selectedProvince)?.GetIdleUnits(TroopsBranch.Air) is not { Count: > 0 } units)
            return true;
        SelectNativeTargetInRange(GetRange(units), units.Count, player);
        Ranking.SortBestFirst(state.targets);
        if (state.targets is [{ rating: > 0 } best, ..])
            commandsExecutor.ExecuteCommand(BattleCommandType.Relocate, state.selectedProvince, best.provinceId, units);
        return true;
    }

    private bool NoEnemyTroopsInRange(IPlayerArmyTroops troops, int provinceId, int playerCountryId)
    {
        foreach (var province in battle.GetProvincesWithinRange(provinceId, GetRange(troops.GetIdleUnits(TroopsBranch.Air))))
            if (battle.IsEnemyProvince(province, playerCountryId) && battle.HasTroopsAt(province))
                return false;
        return true;
    }

    /// <summary>One flight and one strike away lies all that any airfield can threaten, so the map is searched only once.</summary>
    private void SelectNativeTargetInRange(float range, int requiredFreeSlots, IPlayer player)
    {
        var enemies = SelectEnemyTargetInRange(2 * range, state.selectedProvince, player.country.id);
        for (var i = 0; i < player.provincesTotal && enemies.Count > 0; i++)
            if (player.GetProvinceAt(i) is var province && IsSafeAirfield(province, range, requiredFreeSlots, player))
                state.targets.Add(ToRelocationTarget(province, range, enemies));
    }

    private bool IsSafeAirfield(int provinceId, float range, int requiredFreeSlots, IPlayer player) =>
        provinceId != state.selectedProvince
        && !battle.IsWaterProvince(provinceId)
        && battle.GetWorldDistanceBetween(state.selectedProvince, provinceId) <= range
        && player.GetFreeSlots(provinceId, TroopsBranch.Air) >= requiredFreeSlots
        && !battle.HasEnemyNeighbour(provinceId, player.country.id);

    private AiBattleCommandsTarget ToRelocationTarget(int provinceId, float troopsAttackRange, List<AiBattleCommandsTarget> enemies)
    {
        var rating = 0;
        foreach (var enemy in enemies)
            if (battle.GetWorldDistanceBetween(provinceId, enemy.provinceId) <= troopsAttackRange)
                rating += enemy.rating;
        return new AiBattleCommandsTarget(provinceId, rating);
    }
}
