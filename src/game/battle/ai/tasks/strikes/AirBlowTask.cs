using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Sends bombers and fighters against fleets and troops.</summary>
public sealed class AirBlowTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseBlowTask(battle, commandsExecutor, random)
{
    protected override List<IPlayerArmyTroopsUnit> GetIdleUnits(IPlayerArmyTroops troops) => troops.GetIdleUnits(TroopsBranch.Air);

    /// <summary>A strike must do more damage than the guns and the fighters around the province do to the aircraft.</summary>
    protected override bool IsWorthStriking(int victimId, List<IPlayerArmyTroopsUnit> units)
    {
        var sums = new AiCommandPossibleTarget(victimId, battle).GetUnitsParamsSum([TroopsBranch.Land, TroopsBranch.Navy],
            [unit => unit.GetAirAttack(combatInfo: null), unit => unit.GetAirDefence(combatInfo: null)]);
        var (fromGuns, armour) = (sums[0], sums[1]);
        var fromFighters = Math.Max(0, GetPatrolAttack(victimId) - units.Sum(unit => unit.GetAirDefence(combatInfo: null)));
        return units.Sum(unit => unit.GetTacticAttack(combatInfo: null)) - armour > fromGuns + fromFighters;
    }

    private int GetPatrolAttack(int victimId) => AirPatrol.FindAll(battle.GetPlayer(battle.GetProvinceOwnerId(victimId))!.army)
        .FindAll(patrol => patrol.Reaches(victimId, battle))
        .Sum(patrol => patrol.fighters.Sum(fighter => fighter.GetAirAttack(combatInfo: null)));
}
