using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Walks into enemy provinces that nobody defends, if the enemy around them is not too strong.</summary>
public sealed class OccupyEmptyTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    /// <summary>An empty province needs no more units than can move in.</summary>
    protected override int attackParticipantsLimit => PlayerArmy.MAX_UNITS_IN_DIVISION;

    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        !battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits();

    /// <summary>Over those who could throw the attackers out again.</summary>
    protected override Func<Force, float> GetComparison(int victimId, IPlayer player)
    {
        var enemyStrength = battle.GetEnemyNeighboursStrength(victimId, player.country.id);
        return attackers => 100 * attackers.strength / enemyStrength;
    }

    /// <summary>
    /// A lost home province that stands empty is no matter of luck, and the user's victory must be put off even by troops that can't
    /// stay.
    /// </summary>
    protected override bool ShouldAttack(int victimId, float superiority, SuperiorityChances chances, IPlayer player) =>
        commandsExecutor.IsWantedByUser(victimId)
        || (battle.IsHome(victimId, player.country.id) && superiority >= chances.bottom)
        || base.ShouldAttack(victimId, superiority, chances, player);
}
