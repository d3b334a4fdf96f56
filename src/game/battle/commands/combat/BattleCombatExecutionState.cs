using static MapRoom.Commands.DetailedLine;
using static MapRoom.Commands.LogWords;

namespace MapRoom.Commands;

/// <summary>Writes the course of a fight to the detailed log.</summary>
public sealed class BattleCombatExecutionState(LogWords words) : BaseObject
{
    public void Clear()
    {
        if (Log.IsDetailed)
            Log.Line("");
    }

    public void SetCombatSettings(IReadOnlyList<IBattleCommand> commands)
    {
        for (var i = 0; i < commands.Count; i++)
            Write($"{words.Describe(commands[i])}: {Describe(commands[i].participants)}");
    }

    public void SetCalculatedDamage(float mod1, float mod2, float damageMod, int damage, int finalDamage) =>
        Write($"    {finalDamage} (attack x {mod1:0.0}, defence x {mod2:0.0}: {damage}; modifier {damageMod})");

    public void SetAttackResults(float aggressorForce, float defendersForce, bool aggressorWin) =>
        Write($"  force {aggressorForce:0.#} against {defendersForce:0.#}: the attack is {(aggressorWin ? "won" : "lost")}");

    public void SetLandingTroopsHasRetreated() => Write($"  the landing troops turn back");

    public void SetUnitsWhichDieAfterRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> aliveTroops)
    {
        if (aliveTroops.Count > 0)
            Write($"  found no way out: {Describe(aliveTroops)}");
    }

    public void SetUnitsWhichRetreated(IReadOnlyList<IPlayerArmyTroopsUnit> units, bool relocateToEnemyProvince, int retreatProvinceId) =>
        Write($"  {(relocateToEnemyProvince ? "broke through" : "fell back")} to {words.GetPlace(retreatProvinceId)}: {Describe(units)}");

    public void SetNavyAttackSettings(CombatSides sides, params int[][] sums) => WriteSides(
        "At sea", sides, "attack and defence of attackers, supports, defenders", sums, "attackers, defenders");

    public void SetLandAttackSettings(CombatSides sides, params int[][] sums) => WriteSides(
        "On land", sides, "soft attack, hard attack, soft and tank defence of attackers, supports, defenders", sums,
        "soft attackers, soft defenders, attacking tanks, defending tanks");

    public void SetDistantBlowSettings(CombatSides sides, params int[][] sums) => WriteSides(
        "Shelling", sides, "tactic attack, air defence", sums, "defenders");

    public void SetAirCombatSettings(CombatSides sides, params int[][] sums) => WriteSides(
        "Patrol", sides, "air attack and defence of attackers, patrol", sums, "attackers, patrol");

    public void SetAirBlowSettings(CombatSides sides, params int[][] sums) => WriteSides(
        "Bombs", sides, "tactic attack, defenders' air attack and defence", sums, "attackers, defenders");

    public void SetUnitsWhichNeverRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (units.Count > 0)
            Write($"  lost with the province: {Describe(units)}");
    }

    public void SetUnitsHealthAfterCombat(CombatSides sides) =>
        Write($"  left: {Describe(sides.attack)} against {Describe(sides.defenders)}");

    private void WriteSides(string kind, CombatSides sides, string sumsLegend, int[][] sums, string damagesLegend)
    {
        Write($"  {kind}: {words.GetCountry(sides.info.aggressorId)} against {words.GetCountry(sides.info.victimId)} with "
            + $"{Describe(sides.defenders)}");
        Write($"  {sumsLegend}: {string.Join(", ", sums.Select(side => string.Join(" ", side)))}");
        Write($"  damage to {damagesLegend}:");
    }
}
