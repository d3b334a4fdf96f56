using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Wins lost home provinces back, and takes from the user what decides his mission. It comes before the other attacks, which would
/// lead the armies elsewhere.
/// </summary>
public sealed class RetakeTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits()
        && (commandsExecutor.IsWantedByUser(neighbourProvinceId)
            || battle.IsHome(neighbourProvinceId, battle.GetProvinceOwnerId(sourceProvinceId)));
}
