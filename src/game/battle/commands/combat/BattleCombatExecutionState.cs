namespace MapRoom.Commands;

/// <summary>Tells the detailed log how a fight went, for whoever wonders about its outcome.</summary>
public sealed class BattleCombatExecutionState(ICountriesRepository countriesRepository, IProvincesLocalizator provincesLocalizator) : BaseObject
{
    public void Clear() => Write(static () => "");

    public void SetCombatSettings(IReadOnlyList<IBattleCommand> commands)
    {
        foreach (var command in commands)
        {
            Write(() => $"{command.type} from {GetPlace(command.sourceProvinceId)} to {GetPlace(command.destinationProvinceId)}:"
                + $" {Describe(command.participants)}");
        }
    }

    public void SetCalculatedDamage(float mod1, float mod2, float damageMod, int damage, int finalDamage) => Write(() =>
        FormattableString.Invariant($"  damage {finalDamage} (attack x {mod1:0.0}, defence x {mod2:0.0}: {damage}; modifier {damageMod})"));

    public void SetAttackResults(float aggressorForce, float defendersForce, bool aggressorWin) => Write(() =>
        FormattableString.Invariant($"  force {aggressorForce:0.#} against {defendersForce:0.#}: the attack is {(aggressorWin ? "won" : "lost")}"));

    public void SetLandingTroopsHasRetreated() => Write(static () => "  the landing troops turn back");

    public void SetUnitsWhichDieAfterRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> aliveTroops)
    {
        if (aliveTroops.Count > 0)
            Write(() => $"  found no way out: {Describe(aliveTroops)}");
    }

    public void SetUnitsWhichRetreated(IReadOnlyList<IPlayerArmyTroopsUnit> units, bool relocateToEnemyProvince, int retreatProvinceId) =>
        Write(() => $"  {(relocateToEnemyProvince ? "broke through" : "fell back")} to {GetPlace(retreatProvinceId)}: {Describe(units)}");

    public void SetNavyAttackSettings(CombatSides sides, params int[][] sums) => WriteSides("At sea", sides, sums);

    public void SetLandAttackSettings(CombatSides sides, params int[][] sums) => WriteSides("On land", sides, sums);

    public void SetDistantBlowSettings(CombatSides sides, params int[][] sums) => WriteSides("Shelling", sides, sums);

    public void SetAirCombatSettings(CombatSides sides, params int[][] sums) => WriteSides("Patrol", sides, sums);

    public void SetAirBlowSettings(CombatSides sides, params int[][] sums) => WriteSides("Bombs", sides, sums);

    public void SetUnitsWhichNeverRetreat(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (units.Count > 0)
            Write(() => $"  lost with the province: {Describe(units)}");
    }

    public void SetUnitsHealthAfterCombat(CombatSides sides) =>
        Write(() => $"  left: {Describe(sides.attack)} against {Describe(sides.defenders)}");

    private void WriteSides(string kind, CombatSides sides, int[][] sums) => Write(() =>
        $"  {kind}: {GetCountry(sides.info.aggressorId)} against {GetCountry(sides.info.victimId)} with {Describe(sides.defenders)};"
        + $" sums {string.Join(", ", sums.Select(side => string.Join(" ", side)))}");

    private string GetCountry(int countryId) => countriesRepository.GetCountryBy(countryId)?.localizedName ?? "nobody";

    private string GetPlace(int provinceId) => provinceId < 0 ? "nowhere" : $"{provincesLocalizator.GetProvinceName(provinceId)} ({provinceId})";

    private static string Describe(IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        units.Count == 0 ? "nobody" : string.Join(", ", units.Select(unit => $"{unit.type} {unit.os}"));

    private static void Write(Func<string> line)
    {
        if (Log.IsDetailed)
            Log.Line(line());
    }
}
