namespace MapRoom.Ai;

/// <summary>Sends units to border provinces that nobody holds.</summary>
public sealed class CloseGapsTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : DefendBoundaryTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    protected override bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player) =>
        !player.army.GetTroopsAt(provinceId).HasFightingUnits();

    /// <summary>The weakest unit of a hard-pressed army still keeps the enemy from walking in next to it.</summary>
    protected override List<IPlayerArmyTroopsUnit> GetSpareUnits(int provinceId, IPlayer player)
    {
        var units = base.GetSpareUnits(provinceId, player);
        if (units.Count > 0 || !battle.HasCountryEnemies(player.country.id)
            || battle.IsOwnCapital(provinceId, player) || commandsExecutor.IsWantedByUser(provinceId))
            return units;
        units = player.army.GetTroopsAt(provinceId).GetUnitsBeyondGuard(guard: 1);
        return units.Count == 0 ? units : [units.MinBy(unit => unit.strength)!];
    }
}
