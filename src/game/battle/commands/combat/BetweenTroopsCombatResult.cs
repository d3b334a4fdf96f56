namespace MapRoom.Commands;

internal sealed class BetweenTroopsCombatResult : BaseObject, IBetweenTroopsCombatResult
{
    public required IReadOnlyDictionary<int, PatrolAirDefenders>? patrol { private get; init; }

    public required BattleCommandType combatType { get; init; }

    public required bool aggressorWin { get; init; }

    public required IReadOnlyList<KilledUnit> killedUnits { get; init; }

    public required float lostDefendersUnitsOS { get; init; }

    public required IReadOnlyList<TroopsRelocationResult>? retreats { get; init; }

    public required IReadOnlyList<TroopsRelocationResult>? landingTroopsRetreat { get; init; }

    public required IReadOnlyList<ProvinceCombatResult> aggressorsProvincesResults { get; init; }

    public required ProvinceCombatResult victimProvinceResult { get; init; }

    public required int aggressorCountryId { get; init; }

    public required int victimCountryId { get; init; }

    public required int participantsCount { get; init; }

    public required TroopsUnitType aggressorMainUnitType { get; init; }

    public PatrolAirDefenders GetPatrolUnitsFrom(int provinceId) => patrol?.GetValueOrDefault(provinceId) ?? default;
}
