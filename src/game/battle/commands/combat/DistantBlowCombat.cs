namespace MapRoom.Commands;

/// <summary>Artillery or ships shell a province; nobody answers.</summary>
public sealed class DistantBlowCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseCombat(battle, random, combatDamageInfluence)
{
    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land, TroopsBranch.Air, TroopsBranch.Navy];

    public override bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch) =>
        commandType == BattleCommandType.Blow && troopsBranch is TroopsBranch.Land or TroopsBranch.Navy;

    protected override bool CommandContainsAttackGroupUnits(BattleCommandType commandType) => true;

    protected override CombatOutcome CalculateCombat(CombatSides sides)
    {
        var tacticAttack = sides.attack.Sum(unit => unit.GetTacticAttack(sides.info));
        var airDefence = sides.defenders.Sum(unit => unit.GetAirDefence(sides.info));
        executionState.SetDistantBlowSettings(sides, [tacticAttack], [airDefence]);
        ApplyDamageEvenly(sides.defenders, support: null,
            GetFinalDamage(tacticAttack, airDefence, attackModSign: -1, defenceModSign: -1, sides.defendersDamageMod));
        executionState.SetUnitsHealthAfterCombat(sides);
        return default;
    }
}
