namespace MapRoom.Commands;

/// <summary>Aircraft pass the defender's fighters, then bomb the province under fire from the ground.</summary>
public sealed class AirBlowCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseCombat(battle, random, combatDamageInfluence)
{
    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land, TroopsBranch.Navy];

    public override bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch) =>
        commandType == BattleCommandType.Blow && troopsBranch == TroopsBranch.Air;

    protected override bool CommandContainsAttackGroupUnits(BattleCommandType commandType) => true;

    protected override CombatOutcome CalculateCombat(
        IBattleCombatInfo combatInfo,
        int victimProvinceId,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        List<IPlayerArmyTroopsUnit> defenders,
        float attackDamageMod,
        float defendersDamageMod)
    {
        var patrol = GetPatrolUnits(victimProvinceId);
        if (patrol.Count > 0)
            FightPatrol(combatInfo, victimProvinceId, attack, [.. patrol.SelectMany(province => province.fighters)]);
        IPlayerArmyTroopsUnit[] survivors = [.. attack.Where(unit => unit.alive)];
        if (survivors.Length > 0)
            BombProvince(combatInfo, attack, survivors, defenders, attackDamageMod, defendersDamageMod);
        executionState.SetUnitsHealthAfterCombat(attack, defenders);
        return new CombatOutcome(false, null, patrol.ToDictionary(province => province.provinceId, province => CountLosses(province.fighters)));
    }

    private static PatrolAirDefenders CountLosses(List<IPlayerArmyTroopsUnit> fighters) =>
        new(fighters.Count, fighters.Count(unit => !unit.alive));

    private List<(int provinceId, List<IPlayerArmyTroopsUnit> fighters)> GetPatrolUnits(int victimProvinceId)
    {
        var patrol = new List<(int, List<IPlayerArmyTroopsUnit>)>();
        var army = battle.GetPlayer(battle.GetProvinceOwnerId(victimProvinceId))!.army;
        foreach (var provinceId in army.troopsProvinces)
        {
            var fighters = army.GetTroopsAt(provinceId)!.GetFighters();
            if (fighters.Count > 0 && battle.GetWorldDistanceBetween(victimProvinceId, provinceId) <= fighters[0].range)
                patrol.Add((provinceId, fighters));
        }
        return patrol;
    }

    private void FightPatrol(
        IBattleCombatInfo combatInfo,
        int victimProvinceId,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> fighters)
    {
        var patrolInfo = new BattleCombatInfo(combatInfo) { attackUnitsIds = GetIds(attack), isVictimAlone = fighters.Count == 1 };
        var (a, f) = (SumAirParameters(attack, patrolInfo), SumAirParameters(fighters, patrolInfo));
        executionState.SetAirCombatSettings(patrolInfo, attack, [], fighters, a, [], f);
        var countryId = battle.currentPlayer.country.id;
        var attackMod = combatDamageInfluence.GetAirBattleAggressorsPlanesModifier(countryId, victimProvinceId, attack);
        var patrolMod = combatDamageInfluence.GetAirBattlePatrolPlanesModifier(countryId, victimProvinceId, fighters);
        var toAttackers = GetFinalDamage(f[0], a[1], 1, 1, attackMod, false);
        var toFighters = GetFinalDamage(a[0], f[1], 1, 1, patrolMod, false);
        ApplyDamageEvenly(attack, null, toAttackers);
        ApplyDamageEvenly(fighters, null, toFighters);
    }

    /// <summary>The fire from the ground is computed before the bombs fall, but dealt after them.</summary>
    private void BombProvince(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> survivors,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        float attackDamageMod,
        float defendersDamageMod)
    {
        var strikeInfo = new BattleCombatInfo(combatInfo) { attackUnitsIds = GetIds(survivors), isVictimAlone = defenders.Count == 1 };
        var d = SumAirParameters(defenders, strikeInfo);
        var tacticAttack = survivors.Sum(unit => unit.GetTacticAttack(strikeInfo));
        executionState.SetAirBlowSettings(strikeInfo, attack, [], defenders, [tacticAttack], [], d);
        var toAttackers = GetFinalDamage(d[0], 0, -1, 0, attackDamageMod, false);
        var toDefenders = GetFinalDamage(tacticAttack, d[1], -1, -1, defendersDamageMod, false);
        ApplyDamageEvenly(defenders, null, toDefenders);
        ApplyDamageEvenly(attack, null, toAttackers);
    }

    private static int[] GetIds(IReadOnlyList<IPlayerArmyTroopsUnit> units) => [.. units.Select(unit => unit.id)];

    /// <summary>Attack and defence in the air.</summary>
    private static int[] SumAirParameters(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.GetAirAttack(combatInfo),
        unit => unit.GetAirDefence(combatInfo));
}
