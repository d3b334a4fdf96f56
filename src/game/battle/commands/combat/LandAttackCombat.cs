namespace MapRoom.Commands;

/// <summary>Soft units and tanks fight separately; artillery only adds its weight to an attack.</summary>
public sealed class LandAttackCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : AttackCombat(battle, random, combatDamageInfluence)
{
    protected override IReadOnlyList<TroopsBranch> defendersBranches { get; } = [TroopsBranch.Land];

    protected override TroopsUnitType[] retreatTypes { get; } =
        [TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry, TroopsUnitType.Motorized, TroopsUnitType.Tanks];

    protected override TroopsBranch supportedTroopsBranch => TroopsBranch.Land;

    protected override void DoCombat(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        float attackDamageMod,
        float defendersDamageMod)
    {
        var (a, s, d) = (SumParameters(attack, combatInfo), SumParameters(support, combatInfo), SumParameters(defenders, combatInfo));
        executionState.SetLandAttackSettings(combatInfo, attack, support, defenders, a, s, d);
        var toSoftAttackers = GetFinalDamage(d[0], a[2] + s[2], 1, 1, attackDamageMod, false);
        var toSoftDefenders = GetFinalDamage(a[0] + s[0], d[2], 1, 1, defendersDamageMod, true);
        var toAttackingTanks = GetFinalDamage(d[1], a[3] + s[3], 1, 1, attackDamageMod, false);
        var toDefendingTanks = GetFinalDamage(a[1] + s[1], d[3], 1, 1, defendersDamageMod, true);
        ApplyDamage(Soft(attack), Soft(support), toSoftAttackers, Tanks(attack), Tanks(support), toAttackingTanks);
        ApplyDamage(Soft(defenders), null, toSoftDefenders, Tanks(defenders), null, toDefendingTanks);
    }

    protected override void DestroyTroopsWhichCannotRetreat(List<IPlayerArmyTroopsUnit> defenders, int defendersProvinceId)
    {
        if (battle.GetProvinceTroops(defendersProvinceId) is { } troops)
            AddDefenders(defenders, troops, TroopsBranch.Air);
        executionState.SetUnitsWhichNeverRetreat(defenders);
        foreach (var unit in defenders)
        {
            if (unit.alive && (unit.IsArtillery() || unit.troopsBranch == TroopsBranch.Air))
                unit.Kill();
        }
    }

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

    /// <summary>Attack on soft units, attack on tanks, defence of soft units, defence of tanks.</summary>
    private static int[] SumParameters(IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => SumBattleParameters(
        troops,
        unit => unit.IsArtillery() ? 0 : unit.GetSoftAttack(combatInfo),
        unit => unit.IsArtillery() ? 0 : unit.GetHardAttack(combatInfo),
        unit => IsSoft(unit) ? unit.GetGroundDefence(combatInfo) : 0,
        unit => IsTank(unit) ? unit.GetGroundDefence(combatInfo) : 0);

    private static bool IsTank(IPlayerArmyTroopsUnit unit) => unit.type == TroopsUnitType.Tanks;

    private static bool IsSoft(IPlayerArmyTroopsUnit unit) => !IsTank(unit) && !unit.IsArtillery();

    private static IPlayerArmyTroopsUnit[] Soft(IReadOnlyList<IPlayerArmyTroopsUnit> troops) => [.. troops.Where(IsSoft)];

    private static IPlayerArmyTroopsUnit[] Tanks(IReadOnlyList<IPlayerArmyTroopsUnit> troops) => [.. troops.Where(IsTank)];

    /// <summary>The larger half falls on random units, the rest evenly on all. The order of the four steps decides the draws.</summary>
    private void ApplyDamage(
        IPlayerArmyTroopsUnit[] soft,
        IPlayerArmyTroopsUnit[]? softSupport,
        int softDamage,
        IPlayerArmyTroopsUnit[] tanks,
        IPlayerArmyTroopsUnit[]? tanksSupport,
        int tanksDamage)
    {
        ApplyRandomDamage(soft, softSupport, (softDamage / 2) + (softDamage % 2));
        ApplyRandomDamage(tanks, tanksSupport, (tanksDamage / 2) + (tanksDamage % 2));
        ApplyDamageEvenly(soft, softSupport, softDamage / 2);
        ApplyDamageEvenly(tanks, tanksSupport, tanksDamage / 2);
    }

    /// <summary>Each draw kills a unit or spends the rest of the damage on it.</summary>
    private void ApplyRandomDamage(IPlayerArmyTroopsUnit[] main, IPlayerArmyTroopsUnit[]? support, int damage)
    {
        var targets = main.ToList();
        while (damage >= 1)
        {
            if (targets.Count == 0)
            {
                if (support == null || !support.Any(unit => unit.alive))
                    return;
                targets = [.. support];
            }
            var unit = targets[random.Between(0, targets.Count)];
            var taken = Math.Min(unit.damageTillDeath, damage);
            unit.ApplyDamage(taken);
            if (!unit.alive)
                targets.Remove(unit);
            damage -= taken;
        }
    }
}
