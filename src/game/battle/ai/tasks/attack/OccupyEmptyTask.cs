namespace MapRoom.Ai;

/// <summary>Walks into enemy provinces that nobody defends, if the enemy around them is not too strong.</summary>
public sealed class OccupyEmptyTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    /// <summary>An empty province needs no more units than can move in.</summary>
    protected override int attackParticipantsLimit => PlayerArmy.MAX_UNITS_IN_DIVISION;

    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        !battle.GetProvinceTroops(neighbourProvinceId).HasFightingUnits();

    /// <summary>The strength of the enemies that could retake the province.</summary>
    protected override float GetVictimStrength(int victimId)
    {
        var owner = battle.GetPlayer(battle.GetProvinceOwnerId(victimId));
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(victimId))
            if (owner?.IsOwnerOf(neighbour.provinceId) == true)
                strength += battle.GetProvinceTroops(neighbour.provinceId).GetFightingStrength();
        return strength;
    }
}
