namespace MapRoom.Ai;

/// <summary>Sends bombers and fighters against fleets and troops.</summary>
public sealed class AirBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseBlowTask(battle, commandsExecutor, random)
{
    protected override bool canAttackWaterProvinces => true;

    protected override List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops) => troops.GetIdleUnits(TroopsBranch.Air);
}
