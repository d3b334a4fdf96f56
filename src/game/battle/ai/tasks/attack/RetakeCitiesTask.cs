namespace MapRoom.Ai;

/// <summary>Wins lost home cities back. It comes before the other attacks, which would lead the armies elsewhere.</summary>
public sealed class RetakeCitiesTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        battle.IsImportant(neighbourProvinceId)
        && battle.IsHome(neighbourProvinceId, battle.GetProvinceOwnerId(sourceProvinceId))
        && battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits();
}
