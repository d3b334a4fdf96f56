using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Fires guns and rockets at troops on land.</summary>
public sealed class ArtilleryBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseBlowTask(battle, commandsExecutor, random)
{
    /// <summary>Guns alone at the front hold their fire, since those that have fired can't fall back.</summary>
    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        base.ProvinceSatisfiedTaskConditions(province, player, memory)
        && (player.army.GetTroopsAt(province).HasFightingUnits() || !battle.HasEnemyNeighbour(province, player.country.id));

    protected override bool IsWorthStriking(int victimId, List<IPlayerArmyTroopsUnit> units) => !battle.IsWaterProvince(victimId);

    protected override List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops)
    {
        var units = troops.GetIdleUnits(TroopsBranch.Land);
        units.RemoveAll(unit => !unit.IsArtillery());
        return units;
    }
}
