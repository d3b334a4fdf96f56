namespace MapRoom.Ai;

/// <summary>Sends units to border provinces that nobody holds.</summary>
public sealed class CloseGapsTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : DefendBoundaryTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    protected override bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player) =>
        !player.army.GetTroopsAt(provinceId).HasFightingUnits();
}
