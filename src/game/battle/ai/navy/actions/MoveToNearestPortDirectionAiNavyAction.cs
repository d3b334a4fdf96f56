namespace MapRoom.Ai;

/// <summary>Heads for the nearest port, whoever holds it.</summary>
public sealed class MoveToNearestPortDirectionAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : MoveToNearestAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool PropertyCheck(int provinceId, IBattle battle) => battle.IsPortProvince(provinceId);
}
