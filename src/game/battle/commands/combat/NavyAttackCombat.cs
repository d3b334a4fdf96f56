namespace MapRoom.Commands;

/// <summary>A fight for a sea. Beaten ships leave for neutral water.</summary>
public sealed class NavyAttackCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : AttackCombat(battle, random, combatDamageInfluence)
{
    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Navy];

    protected override TroopsUnitType[] retreatTypes { get; } =
        [TroopsUnitType.Submarine, TroopsUnitType.Destroyer, TroopsUnitType.Cruiser, TroopsUnitType.Battleship];

    protected override TroopsBranch supportedTroopsBranch => TroopsBranch.Navy;

    protected override void DoCombat(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        float attackDamageMod,
        float defendersDamageMod)
    {
        var (a, s, d) = (SumParameters(attack, combatInfo), SumParameters(support, combatInfo), SumParameters(defenders, combatInfo));
        executionState.SetNavyAttackSettings(combatInfo, attack, support, defenders, a, s, d);
        var toAttackers = GetFinalDamage(d[0], a[1] + s[1], 1, 1, attackDamageMod, false);
        var toDefenders = GetFinalDamage(a[0] + s[0], d[1], 1, 1, defendersDamageMod, false);
        ApplyDamageEvenly(attack, support, toAttackers);
        ApplyDamageEvenly(defenders, null, toDefenders);
    }

    protected override bool CanRetreatToForeignProvince(
        IProvinceNeighbour foreignProvince, int fromProvinceId, int fromProvinceOwnerCountryId) =>
        battle.IsNeutralWaterProvince(foreignProvince.provinceId);

    /// <summary>Attack and defence.</summary>
    private static int[] SumParameters(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.GetNavyAttack(combatInfo),
        unit => unit.GetNavyDefence(combatInfo));
}
