namespace MapRoom.Tests.Kit;

/// <summary>Gives orders for the active player of a small battle, bypassing the dialogs.</summary>
public static class Orders
{
    /// <summary>With all idle units of the branch that the source holds.</summary>
    public static IBattleCommand Order(
        this RulesBattle battle, BattleCommandType type, int source, int destination, TroopsBranch branch = TroopsBranch.Land) =>
        battle.Order(type, source, destination, battle.Battle.currentPlayer.army.GetTroopsAt(source)!.GetIdleUnits(branch));

    public static IBattleCommand Order(
        this RulesBattle battle, BattleCommandType type, int source, int destination, IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        var command = new BattleCommand(type, battle.Battle, source, destination, units);
        battle.Get<IBattleCommandsQueue>().AddCommand(command);
        return command;
    }

    public static SmallBattlePlan ChangeUnits(this SmallBattlePlan plan, Func<UnitTypeSettings, UnitTypeSettings> change)
    {
        var parameters = (UnitsParameters)plan.Assets.Read("configs/units", typeof(UnitsParameters))!;
        plan.Assets["configs/units"] = parameters with { units = [.. parameters.units.Select(change)] };
        return plan;
    }

    /// <summary>New units that stand nowhere yet.</summary>
    public static List<IPlayerArmyTroopsUnit> Recruit(this RulesBattle battle, int count, TroopsUnitType type)
    {
        var player = battle.Battle.currentPlayer;
        var factory = battle.Get<ITroopsUnitsFactory>();
        return [.. Enumerable.Range(0, count)
            .Select(_ => factory.CreateUnit(type, player.country.id, player == battle.Battle.userPlayer)!)];
    }

    /// <summary>Carries out all pending orders and returns what became of each set.</summary>
    public static List<IBattleCommandsExecutionResult> Apply(this RulesBattle battle)
    {
        var results = new List<IBattleCommandsExecutionResult>();
        var queue = battle.Get<IBattleCommandsQueue>();
        queue.OnCommandPerformed += results.Add;
        queue.ApplyCommands();
        queue.OnCommandPerformed -= results.Add;
        return results;
    }

    public static int[] HealthAt(this RulesBattle battle, int provinceId) => [.. battle.UnitsAt(provinceId).Select(unit => unit.os)];

    public static int OwnerOf(this RulesBattle battle, int provinceId) => battle.Battle.GetProvinceOwnerId(provinceId);
}
