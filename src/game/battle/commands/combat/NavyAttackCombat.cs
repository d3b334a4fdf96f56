/*
 * Resolves a sea battle with one attack and one defence sum for each group of ships. DoCombat
 * works out the damage to both sides before it applies any, so the ships sunk on one side still
 * count in the blow to the other. All damage is spread evenly, with no split between soft and hard
 * targets.
 */
namespace MapRoom.Commands;

/// <summary>A fight for a sea. Beaten ships leave for neutral water.</summary>
public sealed class NavyAttackCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : AttackCombat(battle, random, combatDamageInfluence)
{
    /// <summary>
    /// Positions in the arrays from Sum, in the order of its two selectors.
    /// </summary>
    private const int Attack = 0, Defence = 1;

    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Navy];

    protected override TroopsUnitType[] retreatTypes { get; } =
        [TroopsUnitType.Submarine, TroopsUnitType.Destroyer, TroopsUnitType.Cruiser, TroopsUnitType.Battleship];

    protected override TroopsBranch supportedTroopsBranch => TroopsBranch.Navy;

    protected override void DoCombat(CombatSides sides)
    {
        var attack = Sum(sides.attack, sides.info);
        var support = Sum(sides.support, sides.info);
        var defenders = Sum(sides.defenders, sides.info);
        executionState.SetNavyAttackSettings(sides, attack, support, defenders);
        // Supporting ships strengthen both the blow and the defence of the attackers. Unlike the
        // land combat, neither call here passes maxForDefense.
        var toAttackers = GetFinalDamage(defenders[Attack], attack[Defence] + support[Defence], attackModSign: 1, defenceModSign: 1,
            sides.attackDamageMod);
        var toDefenders = GetFinalDamage(attack[Attack] + support[Attack], defenders[Defence], attackModSign: 1, defenceModSign: 1,
            sides.defendersDamageMod);
        ApplyDamageEvenly(sides.attack, sides.support, toAttackers);
        // Defenders have no supporting group, so their ships alone share this damage.
        ApplyDamageEvenly(sides.defenders, support: null, toDefenders);
    }

    /// <summary>
    /// Neutral water is the only condition. The province left behind and its owner play no part in
    /// the answer.
    /// </summary>
    protected override bool CanRetreatToForeignProvince(
        IProvinceNeighbour foreignProvince, int fromProvinceId, int fromProvinceOwnerCountryId) =>
        battle.IsNeutralWaterProvince(foreignProvince.provinceId);

    private static int[] Sum(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.GetNavyAttack(combatInfo),
        unit => unit.GetNavyDefence(combatInfo));
}
