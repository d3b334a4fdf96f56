namespace MapRoom.Commands;

/// <summary>Tells the detailed log how a fight went, for whoever wonders about its outcome.</summary>
public sealed class BattleCombatExecutionState : BaseObject
{
    public void Clear() => Write(static () => "Combat");

    public void SetCombatSettings(IReadOnlyList<IBattleCommand> commands) => Write(() => string.Join("; ", commands.Select(command =>
        $"{command.type} {command.sourceProvinceId} > {command.destinationProvinceId}: {Describe(command.participants)}")));

    public void SetCalculatedDamage(float mod1, float mod2, float damageMod, int damage, int finalDamage) =>
        Write(() => FormattableString.Invariant($"damage {damage} (attack x{mod1}, defence x{mod2}), with modifier {damageMod}: {finalDamage}"));

    public void SetAttackResults(
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        float aggressorForce,
        float defendersForce,
        bool aggressorWin) => Write(() => FormattableString.Invariant(
            $"force {aggressorForce} of {attack.Count} + {support.Count} against {defendersForce} of {defenders.Count}: {(aggressorWin ? "won" : "lost")}"));

    public void SetLandingTroopsHasRetreated() => Write(static () => "the landing troops turn back");

    public void SetUnitsWhichDieAfterRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> aliveTroops) =>
        Write(() => $"nowhere to go for {Describe(aliveTroops)}");

    public void SetUnitsWhichRetreated(IReadOnlyList<IPlayerArmyTroopsUnit> units, bool relocateToEnemyProvince, int retreatProvinceId) =>
        Write(() => $"retreat to {(relocateToEnemyProvince ? "foreign " : "")}{retreatProvinceId}: {Describe(units)}");

    public void SetNavyAttackSettings(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        int[] attackSums,
        int[] supportSums,
        int[] defendersSums) => WriteSides("sea", combatInfo, attack, support, defenders, attackSums, supportSums, defendersSums);

    public void SetLandAttackSettings(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        int[] attackSums,
        int[] supportSums,
        int[] defendersSums) => WriteSides("land", combatInfo, attack, support, defenders, attackSums, supportSums, defendersSums);

    public void SetDistantBlowSettings(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        int[] attackSums,
        int[] supportSums,
        int[] defendersSums) => WriteSides("shelling", combatInfo, attack, support, defenders, attackSums, supportSums, defendersSums);

    public void SetAirCombatSettings(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        int[] attackSums,
        int[] supportSums,
        int[] defendersSums) => WriteSides("patrol", combatInfo, attack, support, defenders, attackSums, supportSums, defendersSums);

    public void SetAirBlowSettings(
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        int[] attackSums,
        int[] supportSums,
        int[] defendersSums) => WriteSides("bombs", combatInfo, attack, support, defenders, attackSums, supportSums, defendersSums);

    public void SetUnitsWhichNeverRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> defenders) =>
        Write(() => $"lost with the province unless they fled: {Describe(defenders)}");

    public void SetUnitsHealthAfterCombat(IReadOnlyList<IPlayerArmyTroopsUnit> attack, IReadOnlyList<IPlayerArmyTroopsUnit> defenders) =>
        Write(() => $"after the fight: {Describe(attack)} against {Describe(defenders)}");

    private static void WriteSides(
        string kind,
        IBattleCombatInfo combatInfo,
        IReadOnlyList<IPlayerArmyTroopsUnit> attack,
        IReadOnlyList<IPlayerArmyTroopsUnit> support,
        IReadOnlyList<IPlayerArmyTroopsUnit> defenders,
        params int[][] sums) => Write(() =>
            $"{kind}: country {combatInfo.aggressorId} with {Describe(attack)}, supported by {Describe(support)}, "
            + $"against country {combatInfo.victimId} with {Describe(defenders)}; sums {string.Join(" | ", sums.Select(side => string.Join(" ", side)))}");

    private static string Describe(IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        units.Count == 0 ? "nobody" : string.Join(", ", units.Select(unit => $"{unit.type} {unit.os}"));

    private static void Write(Func<string> line)
    {
        if (Log.IsDetailed)
            Log.Line(line());
    }
}
