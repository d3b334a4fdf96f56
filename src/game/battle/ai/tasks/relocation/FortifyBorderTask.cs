namespace MapRoom.Ai;

/// <summary>Strengthens border provinces that are held, but too weakly.</summary>
public sealed class FortifyBorderTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : DefendBoundaryTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    protected override bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player) =>
        player.army.GetTroopsAt(provinceId).HasFightingUnits();
}
