using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Attacks any enemy province that holds units.</summary>
public sealed class AttackTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        battle.HasTroopsAt(neighbourProvinceId);
}
