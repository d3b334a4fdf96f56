namespace MapRoom.Commands;

/// <summary>Tells the detailed log how a fight went, for whoever wonders about its outcome.</summary>
public sealed class BattleCombatExecutionState : BaseObject
{
    public void Clear() => Write(static () => "Combat");

    public void SetCombatSettings(IReadOnlyList<IBattleCommand> commands) => Write(() => "  " + string.Join("; ", commands.Select(command =>
        $"{command.type} from {command.sourceProvinceId} to {command.destinationProvinceId} with {Describe(command.participants)}")));

    public void SetCalculatedDamage(float mod1, float mod2, float damageMod, int damage, int finalDamage) => Write(() =>
        FormattableString.Invariant($"  damage {finalDamage} (attack x {mod1:0.0}, defence x {mod2:0.0}: {damage}; modifier {damageMod})"));

    public void SetAttackResults(float aggressorForce, float defendersForce, bool aggressorWin) => Write(() =>
        FormattableString.Invariant($"  force {aggressorForce:0.#} against {defendersForce:0.#}: the attack is {(aggressorWin ? "won" : "lost")}"));

    public void SetLandingTroopsHasRetreated() => Write(static () => "  the landing troops turn back");

    public void SetUnitsWhichDieAfterRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> aliveTroops) =>
        Write(() => $"  found no way out: {Describe(aliveTroops)}");

    public void SetUnitsWhichRetreated(IReadOnlyList<IPlayerArmyTroopsUnit> units, bool relocateToEnemyProvince, int retreatProvinceId) =>
        Write(() => $"  fled to {(relocateToEnemyProvince ? "the foreign " : "")}{retreatProvinceId}: {Describe(units)}");

    public void SetNavyAttackSettings(CombatSides sides, params int[][] sums) => WriteSides("ships", sides, sums);

    public void SetLandAttackSettings(CombatSides sides, params int[][] sums) => WriteSides("troops", sides, sums);

    public void SetDistantBlowSettings(CombatSides sides, params int[][] sums) => WriteSides("guns", sides, sums);

    public void SetAirCombatSettings(CombatSides sides, params int[][] sums) => WriteSides("patrol", sides, sums);

    public void SetAirBlowSettings(CombatSides sides, params int[][] sums) => WriteSides("bombs", sides, sums);

    public void SetUnitsWhichNeverRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        Write(() => $"  lost with the province: {Describe(units)}");

    public void SetUnitsHealthAfterCombat(CombatSides sides) =>
        Write(() => $"  left: {Describe(sides.attack)} against {Describe(sides.defenders)}");

    private static void WriteSides(string kind, CombatSides sides, int[][] sums) => Write(() =>
        $"  {kind}: country {sides.info.aggressorId} against country {sides.info.victimId} with {Describe(sides.defenders)};"
        + $" sums {string.Join(", ", sums.Select(side => string.Join(" ", side)))}");

    private static string Describe(IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        units.Count == 0 ? "nobody" : string.Join(", ", units.Select(unit => $"{unit.type} {unit.os}"));

    private static void Write(Func<string> line)
    {
        if (Log.IsDetailed)
            Log.Line(line());
    }
}
