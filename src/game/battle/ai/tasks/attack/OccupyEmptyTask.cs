using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>Walks into enemy provinces that nobody defends, if the enemy around them is not too strong.</summary>
public sealed class OccupyEmptyTask(
    VictoryCountdown victoryCountdown, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    private const int LeastUnitsInKeyProvince = 4;

    private const int EvenOdds = 100;

    /// <summary>An empty province needs no more units than can move in.</summary>
    protected override int attackParticipantsLimit => PlayerArmy.MAX_UNITS_IN_DIVISION;

    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        !battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits();

    protected override int GetLeastAttackers(int victimId) =>
        battle.IsImportant(victimId) ? LeastUnitsInKeyProvince : base.GetLeastAttackers(victimId);

    /// <summary>
    /// A lost home province that stands empty is no matter of luck, nor is an open capital, and the user's victory must be put off
    /// even by troops that can't stay.
    /// </summary>
    protected override bool ShouldAttack(int victimId, float superiority, SuperiorityChances chances, IPlayer player) =>
        victoryCountdown.IsBrokenBy(victimId)
        || battle.OpensCapital(victimId, player.country.id)
        || (battle.IsHome(victimId, player.country.id) && superiority >= Math.Min(chances.bottom, EvenOdds))
        || base.ShouldAttack(victimId, superiority, chances, player);
}
