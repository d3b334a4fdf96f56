namespace MapRoom.Commands;

/// <summary>Artillery or ships shell a province; nobody answers.</summary>
public sealed class DistantBlowCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseCombat(battle, random, combatDamageInfluence)
{
    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land, TroopsBranch.Air, TroopsBranch.Navy];

    public override bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch) =>
        commandType == BattleCommandType.Blow && troopsBranch is TroopsBranch.Land or TroopsBranch.Navy;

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
        var tacticAttack = attack.Sum(unit => unit.GetTacticAttack(combatInfo));
        var airDefence = defenders.Sum(unit => unit.GetAirDefence(combatInfo));
        executionState.SetDistantBlowSettings(combatInfo, attack, support, defenders, [tacticAttack], [], [airDefence]);
        ApplyDamageEvenly(defenders, null, GetFinalDamage(tacticAttack, airDefence, -1, -1, defendersDamageMod, false));
        executionState.SetUnitsHealthAfterCombat(attack, defenders);
        return default;
    }
}
