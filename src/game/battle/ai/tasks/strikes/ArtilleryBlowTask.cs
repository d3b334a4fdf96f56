using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Fires guns and rockets at troops on land.</summary>
public sealed class ArtilleryBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseBlowTask(battle, commandsExecutor, random)
{
    protected override bool IsWorthStriking(int victimId, List<IPlayerArmyTroopsUnit> units) => !battle.IsWaterProvince(victimId);

    protected override List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops)
    {
        var units = troops.GetIdleUnits(TroopsBranch.Land);
        units.RemoveAll(unit => !unit.IsArtillery());
        return units;
    }
}
