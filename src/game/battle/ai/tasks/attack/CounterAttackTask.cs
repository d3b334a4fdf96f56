using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Attacks an enemy that has just failed against the very province.</summary>
public sealed class CounterAttackTask(
    IDefensedProvincesProvider defensedProvincesProvider, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        battle.HasTroopsAt(neighbourProvinceId)
        && defensedProvincesProvider.ProvinceHasBeenDefended(sourceProvinceId, neighbourProvinceId,
            battle.GetProvinceOwnerId(neighbourProvinceId));
}
