namespace MapRoom.Commands;

/// <summary>Remembers the defenders' health before the fight, and tells afterwards what became of everybody.</summary>
internal sealed class CombatReport(IReadOnlyList<IBattleCommand> commands, CombatSides sides)
{
    private readonly int _defendersHealthBefore = sides.defenders.Sum(unit => unit.os);

    public BetweenTroopsCombatResult CreateResult(
        CombatOutcome outcome, IReadOnlyList<TroopsRelocationResult>? landingTroopsRetreat) => new()
        {
            combatType = GetCombatType(commands[0]),
            aggressorCountryId = sides.info.aggressorId,
            victimCountryId = sides.info.victimId,
            aggressorWin = outcome.aggressorWin,
            patrol = outcome.patrol,
            retreats = outcome.retreats,
            landingTroopsRetreat = landingTroopsRetreat,
            killedUnits = GetKilledUnits(),
            lostDefendersUnitsOS = _defendersHealthBefore - sides.defenders.Sum(unit => unit.os),
            participantsCount = commands.Sum(command => command.participants.Count) + sides.defenders.Count,
            aggressorMainUnitType = GetMainUnitType(commands[0].participants),
            aggressorsProvincesResults = [.. commands.Select(GetAggressorProvinceResult)],
            victimProvinceResult = GetVictimProvinceResult(outcome.aggressorWin),
        };

    /// <summary>A support comes first when the attack before it was cancelled; the fight is an attack all the same.</summary>
    private static BattleCommandType GetCombatType(IBattleCommand first) =>
        first.type == BattleCommandType.Support ? BattleCommandType.Attack : first.type;

    private static TroopsUnitType GetMainUnitType(IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        ProvinceTroopsInfo.GetUnitTypeForViews(units.Count, index => units[index].type);

    private List<KilledUnit> GetKilledUnits()
    {
        var aggressorId = sides.info.aggressorId;
        var victimId = sides.info.victimId;
        var killed = new List<KilledUnit>();
        foreach (var unit in sides.attack.Concat(sides.support).Where(unit => !unit.alive))
            killed.Add(Describe(unit, aggressorId, victimId, GetSourceOf(unit)));
        foreach (var unit in sides.defenders.Where(unit => !unit.alive))
            killed.Add(Describe(unit, victimId, aggressorId, sides.info.destinationProvinceId));
        return killed;
    }

    private static KilledUnit Describe(IPlayerArmyTroopsUnit unit, int ownerId, int killerId, int provinceId) =>
        new(unit.type, unit.troopsBranch, ownerId, killerId, provinceId, unit.experience);

    private int GetSourceOf(IPlayerArmyTroopsUnit unit) =>
        commands.First(command => command.participants.Contains(unit)).sourceProvinceId;

    private static ProvinceCombatResult GetAggressorProvinceResult(IBattleCommand command)
    {
        var dead = command.participants.Where(unit => !unit.alive).ToArray();
        var deadAircraft = dead.Where(unit => unit.troopsBranch == TroopsBranch.Air).Select(unit => unit.type);
        return new ProvinceCombatResult(command.sourceProvinceId, [.. deadAircraft], dead.Length == command.participants.Count);
    }

    /// <summary>A beaten defender's troops count as destroyed when anybody fell: the others have fled.</summary>
    private ProvinceCombatResult GetVictimProvinceResult(bool aggressorWin)
    {
        var isDestroyed = aggressorWin ? sides.defenders.Any(unit => !unit.alive) : sides.defenders.All(unit => !unit.alive);
        return new ProvinceCombatResult(sides.info.destinationProvinceId, [.. sides.defenders.Select(unit => unit.type)], isDestroyed);
    }
}
