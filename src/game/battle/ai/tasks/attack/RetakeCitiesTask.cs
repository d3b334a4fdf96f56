using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>
/// Wins lost home cities back, and stops the user who only has to wait for his victory. It comes before the other attacks, which
/// would lead the armies elsewhere.
/// </summary>
public sealed class RetakeCitiesTask(
    VictoryCountdown victoryCountdown, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits()
        && (victoryCountdown.IsBrokenBy(neighbourProvinceId)
            || (battle.IsImportant(neighbourProvinceId)
                && battle.IsHome(neighbourProvinceId, battle.GetProvinceOwnerId(sourceProvinceId))));

    /// <summary>Only those inside count: a city is worth the risk of losing it again.</summary>
    protected override float GetVictimStrength(int victimId, IPlayer player) => battle.GetProvinceTroops(victimId).GetFightingStrength();
}
