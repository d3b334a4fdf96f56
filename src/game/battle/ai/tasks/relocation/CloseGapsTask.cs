namespace MapRoom.Ai;

/// <summary>Sends units to border provinces that nobody holds.</summary>
public sealed class CloseGapsTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : DefendBoundaryTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    /// <summary>What stays of an army that has nobody to spare, but sends a picket.</summary>
    private const int LeastArmy = 3;

    protected override bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player) =>
        !player.army.GetTroopsAt(provinceId).HasFightingUnits();

    /// <summary>The weakest unit of a hard-pressed army still keeps the enemy from walking in next to it.</summary>
    protected override List<IPlayerArmyTroopsUnit> GetSpareUnits(int provinceId, IPlayer player)
    {
        var units = base.GetSpareUnits(provinceId, player);
        if (units.Count > 0)
            return units;
        units = player.army.GetTroopsAt(provinceId).GetUnitsBeyondGuard(Math.Max(LeastArmy, GetGuard(provinceId, player)));
        return units.Count == 0 ? units : [units.MinBy(unit => unit.strength)!];
    }
}
