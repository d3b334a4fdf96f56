namespace MapRoom.Commands;

/// <summary>Writes the course of a fight to the detailed log.</summary>
public sealed class BattleCombatExecutionState(
    IBattle battle, ICountriesRepository countriesRepository, IProvincesLocalizator provincesLocalizator) : BaseObject
{
    public void Clear() => Write(static () => "");

    public void SetCombatSettings(IReadOnlyList<IBattleCommand> commands)
    {
        foreach (var command in commands)
            Write(() => $"{Describe(command)}: {Describe(command.participants)}");
    }

    public void SetCalculatedDamage(float mod1, float mod2, float damageMod, int damage, int finalDamage) =>
        Write(() => $"    {finalDamage} (attack x {mod1:0.0}, defence x {mod2:0.0}: {damage}; modifier {damageMod})");

    public void SetAttackResults(float aggressorForce, float defendersForce, bool aggressorWin) =>
        Write(() => $"  force {aggressorForce:0.#} against {defendersForce:0.#}: the attack is {(aggressorWin ? "won" : "lost")}");

    public void SetLandingTroopsHasRetreated() => Write(static () => "  the landing troops turn back");

    public void SetUnitsWhichDieAfterRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> aliveTroops)
    {
        if (aliveTroops.Count > 0)
            Write(() => $"  found no way out: {Describe(aliveTroops)}");
    }

    public void SetUnitsWhichRetreated(IReadOnlyList<IPlayerArmyTroopsUnit> units, bool relocateToEnemyProvince, int retreatProvinceId) =>
        Write(() => $"  {(relocateToEnemyProvince ? "broke through" : "fell back")} to {GetPlace(retreatProvinceId)}: {Describe(units)}");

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
            Write(() => $"  lost with the province: {Describe(units)}");
    }

    public void SetUnitsHealthAfterCombat(CombatSides sides) =>
        Write(() => $"  left: {Describe(sides.attack)} against {Describe(sides.defenders)}");

    private void WriteSides(string kind, CombatSides sides, string sumsLegend, int[][] sums, string damagesLegend)
    {
        Write(() => $"  {kind}: {GetCountry(sides.info.aggressorId)} against {GetCountry(sides.info.victimId)} with "
            + $"{Describe(sides.defenders)}");
        Write(() => $"  {sumsLegend}: {string.Join(", ", sums.Select(side => string.Join(" ", side)))}");
        Write(() => $"  damage to {damagesLegend}:");
    }

    /// <summary>The text is only built if it is wanted.</summary>
    private static void Write(Func<string> line)
    {
        if (Log.IsDetailed)
            Log.Line(line());
    }

    /// <summary>Each type once, with the health of its units: "Infantry 85 62 dead, Tanks 85".</summary>
    private static string Describe(IReadOnlyList<IPlayerArmyTroopsUnit> units) => units.Count == 0
        ? "nobody"
        : string.Join(", ", units.GroupBy(unit => unit.type).Select(group => $"{group.Key} {string.Join(" ", group.Select(GetHealth))}"));

    private static string GetHealth(IPlayerArmyTroopsUnit unit) => unit.alive ? $"{unit.os}" : "dead";

    private string Describe(IBattleCommand command) =>
        $"Turn {battle.turnNumber}, {GetCountry(battle.GetProvinceOwnerId(command.sourceProvinceId))}:"
        + $" {command.type} from {GetPlace(command.sourceProvinceId)} to {GetPlace(command.destinationProvinceId)}";

    private string GetCountry(int countryId) => countriesRepository.GetCountryBy(countryId)?.localizedName ?? "nobody";

    private string GetPlace(int provinceId) =>
        provinceId < 0 ? "nowhere" : $"{provincesLocalizator.GetProvinceName(provinceId)} ({provinceId})";
}
