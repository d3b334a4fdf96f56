using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Hunts for aircraft and artillery, which cannot defend a province.</summary>
public sealed class PreyAttackTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAttackAiTask(battle, commandsExecutor, random)
{
    protected override bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId) =>
        GetVictimRating(neighbourProvinceId) > 0;

    protected override int GetVictimRating(int victimId)
    {
        if (battle.GetProvinceTroops(victimId) is not { } troops)
            return 0;
        var prey = troops.GetUnitsTotal(TroopsBranch.Air);
        for (var i = 0; i < troops.GetUnitsTotal(TroopsBranch.Land); i++)
            if (troops.GetUnitAt(i, TroopsBranch.Land).IsArtillery())
                prey++;
        return prey;
    }
}
