/*
 * Resolves a ground attack as two duels, one over soft units and one over tanks. DoCombat sums the
 * strengths of attackers, supports and defenders, turns them into four damage figures, and only
 * then lets ApplyDamage hurt anyone, so both sides strike with the strength they had at the start.
 * Each figure is split between random hits and an even spread. The other overrides tell the base
 * class which troops take part, which are lost when the defenders must leave, and which foreign
 * provinces can take them in.
 */
namespace MapRoom.Commands;

/// <summary>Soft units and tanks fight separately; artillery only adds its weight to an attack.</summary>
public sealed class LandAttackCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : AttackCombat(battle, random, combatDamageInfluence)
{
    /// <summary>
    /// Positions in the arrays that Sum returns. They must follow the order in which Sum passes its
    /// selectors, or attack and defence values get mixed up without any error.
    /// </summary>
    private const int SoftAttack = 0, HardAttack = 1, SoftDefence = 2, TanksDefence = 3;

    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land];

    protected override TroopsUnitType[] retreatTypes { get; } =
        [TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry, TroopsUnitType.Motorized, TroopsUnitType.Tanks];

    protected override TroopsBranch supportedTroopsBranch => TroopsBranch.Land;

    protected override void DoCombat(CombatSides sides)
    {
        var attack = Sum(sides.attack, sides.info);
        var support = Sum(sides.support, sides.info);
        var defenders = Sum(sides.defenders, sides.info);
        executionState.SetLandAttackSettings(sides, attack, support, defenders);
        // Soft attack is set against soft defence and hard attack against the defence of tanks.
        // The supports add to both the attack and the defence of the attacking side, while the
        // defenders have only their own sums.
        var toSoftAttackers = GetFinalDamage(
            defenders[SoftAttack], attack[SoftDefence] + support[SoftDefence], attackModSign: 1, defenceModSign: 1, sides.attackDamageMod);
        // Both figures against the defenders pass maxForDefense, and the two against the attackers
        // do not, so the sides are not interchangeable here.
        var toSoftDefenders = GetFinalDamage(
            attack[SoftAttack] + support[SoftAttack], defenders[SoftDefence], attackModSign: 1, defenceModSign: 1,
            sides.defendersDamageMod, maxForDefense: true);
        var toAttackingTanks = GetFinalDamage(
            defenders[HardAttack], attack[TanksDefence] + support[TanksDefence], attackModSign: 1, defenceModSign: 1,
            sides.attackDamageMod);
        var toDefendingTanks = GetFinalDamage(
            attack[HardAttack] + support[HardAttack], defenders[TanksDefence], attackModSign: 1, defenceModSign: 1,
            sides.defendersDamageMod, maxForDefense: true);
        // The attackers take their damage before the defenders do, and both draw from the same
        // random source, so swapping these calls would change who gets hit.
        ApplyDamage(sides.attack, sides.support, toSoftAttackers, toAttackingTanks);
        ApplyDamage(sides.defenders, [], toSoftDefenders, toDefendingTanks);
    }

    /// <summary>
    /// Kills artillery and aircraft of the beaten side, since neither can leave with the ground
    /// troops. The aircraft are added to the caller's own list, so the caller sees them there
    /// afterwards.
    /// </summary>
    protected override void DestroyTroopsWhichCannotRetreat(List<IPlayerArmyTroopsUnit> defenders, int defendersProvinceId)
    {
        if (battle.GetProvinceTroops(defendersProvinceId) is { } troops)
            AddDefenders(defenders, troops, TroopsBranch.Air);
        // Only units still alive are taken, and they are recorded before the killing, so the
        // losses of the fight itself are not reported a second time.
        var lost = defenders.FindAll(unit => unit.alive && (unit.IsArtillery() || unit.troopsBranch == TroopsBranch.Air));
        executionState.SetUnitsWhichNeverRetreat(lost);
        foreach (var unit in lost)
            unit.Kill();
    }

    /// <summary>
    /// A foreign province is open only if its owner is an enemy of the retreating country, the land
    /// troops can cross into it, and it holds neither ground nor air units. A province without a
    /// troops object counts as empty.
    /// </summary>
    protected override bool CanRetreatToForeignProvince(
        IProvinceNeighbour foreignProvince, int fromProvinceId, int fromProvinceOwnerCountryId)
    {
        var provinceId = foreignProvince.provinceId;
        if (!battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(provinceId), fromProvinceOwnerCountryId)
            || !foreignProvince.CanMoveTroopsFrom(fromProvinceId, fromProvinceOwnerCountryId, TroopsBranch.Land))
            return false;
        return battle.GetProvinceTroops(provinceId) is not { } troops
            || (troops.GetUnitsTotal(TroopsBranch.Land) == 0 && troops.GetUnitsTotal(TroopsBranch.Air) == 0);
    }

    /// <summary>
    /// Artillery puts zero into all four sums. It is also neither soft nor a tank, so ApplyDamage
    /// never picks it as a target.
    /// </summary>
    private static int[] Sum(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.IsArtillery() ? 0 : unit.GetSoftAttack(combatInfo),
        unit => unit.IsArtillery() ? 0 : unit.GetHardAttack(combatInfo),
        unit => IsSoft(unit) ? unit.GetGroundDefence(combatInfo) : 0,
        unit => IsTank(unit) ? unit.GetGroundDefence(combatInfo) : 0);

    private static bool IsTank(IPlayerArmyTroopsUnit unit) => unit.type == TroopsUnitType.Tanks;

    private static bool IsSoft(IPlayerArmyTroopsUnit unit) => !IsTank(unit) && !unit.IsArtillery();

    /// <summary>
    /// The larger half falls on random units, the rest evenly on all. The order of the steps fixes the sequence of random draws.
    /// </summary>
    private void ApplyDamage(
        IReadOnlyList<IPlayerArmyTroopsUnit> main, IReadOnlyList<IPlayerArmyTroopsUnit> support, int softDamage, int tanksDamage)
    {
        IPlayerArmyTroopsUnit[] soft = [.. main.Where(IsSoft)], softSupport = [.. support.Where(IsSoft)];
        IPlayerArmyTroopsUnit[] tanks = [.. main.Where(IsTank)], tanksSupport = [.. support.Where(IsTank)];
        // The odd point goes to the random half: damage of 7 gives 4 random and 3 even, and damage
        // of 1 gives 1 random and 0 even. The two parts always add up to the whole.
        ApplyRandomDamage(soft, softSupport, (softDamage / 2) + (softDamage % 2));
        ApplyRandomDamage(tanks, tanksSupport, (tanksDamage / 2) + (tanksDamage % 2));
        ApplyDamageEvenly(soft, softSupport, softDamage / 2);
        ApplyDamageEvenly(tanks, tanksSupport, tanksDamage / 2);
    }

    /// <summary>Each draw kills a unit or spends the rest of the damage on it. The supports come after the first line.</summary>
    private void ApplyRandomDamage(IPlayerArmyTroopsUnit[] main, IPlayerArmyTroopsUnit[] support, int damage)
    {
        // Works on a copy, because dead units are removed from it while the caller still needs the
        // full array for the even damage.
        var targets = main.ToList();
        while (damage >= 1)
        {
            if (targets.Count == 0)
            {
                // The first line is used up, or was empty from the start. With no living support
                // left the rest of the damage is lost; without this exit the loop would have no
                // one to draw.
                if (!support.Any(unit => unit.alive))
                    return;
                targets = [.. support];
            }
            var unit = targets[random.Between(0, targets.Count)];
            // With 5 damage and a drawn unit that can take 3, the unit dies and 2 go on to the
            // next draw. If it could take 8, it would take all 5 and the loop would end.
            var taken = Math.Min(unit.damageTillDeath, damage);
            unit.ApplyDamage(taken);
            if (!unit.alive)
                targets.Remove(unit);
            damage -= taken;
        }
    }
}
