namespace MapRoom.Commands;

/// <summary>Aircraft pass the defender's fighters, then bomb the province under fire from the ground.</summary>
public sealed class AirBlowCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseCombat(battle, random, combatDamageInfluence)
{
    private const int Attack = 0, Defence = 1;

    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land, TroopsBranch.Navy];

    public override bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch) =>
        commandType == BattleCommandType.Blow && troopsBranch == TroopsBranch.Air;

    protected override bool CommandContainsAttackGroupUnits(BattleCommandType commandType) => true;

    protected override CombatOutcome CalculateCombat(CombatSides sides)
    {
        var patrol = GetPatrolUnits(sides.info.destinationProvinceId);
        if (patrol.Count > 0)
            FightPatrol(sides, [.. patrol.SelectMany(province => province.fighters)]);
        IPlayerArmyTroopsUnit[] survivors = [.. sides.attack.Where(unit => unit.alive)];
        if (survivors.Length > 0)
            BombProvince(sides, survivors);
        executionState.SetUnitsHealthAfterCombat(sides);
        return new CombatOutcome(aggressorWin: false, retreats: null,
            patrol.ToDictionary(province => province.provinceId, province => CountLosses(province.fighters)));
    }

    private static PatrolAirDefenders CountLosses(List<IPlayerArmyTroopsUnit> fighters) =>
        new(fighters.Count, fighters.Count(unit => !unit.alive));

    private List<AirPatrol> GetPatrolUnits(int victimProvinceId)
    {
        var patrols = AirPatrol.FindAll(battle.GetPlayer(battle.GetProvinceOwnerId(victimProvinceId))!.army);
        return patrols.FindAll(patrol => patrol.Reaches(victimProvinceId, battle));
    }

    private void FightPatrol(CombatSides sides, List<IPlayerArmyTroopsUnit> fighters)
    {
        var info = CreateInfo(sides, sides.attack, fighters);
        var attackers = Sum(sides.attack, info);
        var patrol = Sum(fighters, info);
        executionState.SetAirCombatSettings(sides with { info = info, defenders = fighters }, attackers, patrol);
        var countryId = battle.currentPlayer.country.id;
        var attackMod = combatDamageInfluence.GetAirBattleAggressorsPlanesModifier(countryId, info.destinationProvinceId, sides.attack);
        var patrolMod = combatDamageInfluence.GetAirBattlePatrolPlanesModifier(countryId, info.destinationProvinceId, fighters);
        var toAttackers = GetFinalDamage(patrol[Attack], attackers[Defence], attackModSign: 1, defenceModSign: 1, attackMod);
        var toFighters = GetFinalDamage(attackers[Attack], patrol[Defence], attackModSign: 1, defenceModSign: 1, patrolMod);
        ApplyDamageEvenly(sides.attack, support: null, toAttackers);
        ApplyDamageEvenly(fighters, support: null, toFighters);
    }

    /// <summary>The fire from the ground is computed before the bombs fall, but dealt after them.</summary>
    private void BombProvince(CombatSides sides, IPlayerArmyTroopsUnit[] survivors)
    {
        var info = CreateInfo(sides, survivors, sides.defenders);
        var defenders = Sum(sides.defenders, info);
        var tacticAttack = survivors.Sum(unit => unit.GetTacticAttack(info));
        executionState.SetAirBlowSettings(sides with { info = info }, [tacticAttack], defenders);
        var toAttackers = GetFinalDamage(defenders[Attack], defense: 0, attackModSign: -1, defenceModSign: 0, sides.attackDamageMod);
        var toDefenders = GetFinalDamage(tacticAttack, defenders[Defence], attackModSign: -1, defenceModSign: -1, sides.defendersDamageMod);
        ApplyDamageEvenly(sides.defenders, support: null, toDefenders);
        ApplyDamageEvenly(sides.attack, support: null, toAttackers);
    }

    private static BattleCombatInfo CreateInfo(
        CombatSides sides, IReadOnlyList<IPlayerArmyTroopsUnit> attackers, List<IPlayerArmyTroopsUnit> victims) => sides.info with
        {
            attackUnitsIds = [.. attackers.Select(unit => unit.id)],
            isVictimAlone = victims.Count == 1,
        };

    private static int[] Sum(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.GetAirAttack(combatInfo),
        unit => unit.GetAirDefence(combatInfo));
}
