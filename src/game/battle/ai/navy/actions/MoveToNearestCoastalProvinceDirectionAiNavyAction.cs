namespace MapRoom.Ai;

/// <summary>Leaves the open sea for the nearest coast.</summary>
public sealed class MoveToNearestCoastalProvinceDirectionAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : MoveToNearestAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool PropertyCheck(int provinceId, IBattle battle) => !battle.IsWaterProvince(provinceId);
}
