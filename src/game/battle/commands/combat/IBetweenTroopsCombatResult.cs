namespace MapRoom.Commands;

public interface IBetweenTroopsCombatResult
{
    BattleCommandType combatType { get; }

    int aggressorCountryId { get; }

    int victimCountryId { get; }

    bool aggressorWin { get; }

    int participantsCount { get; }

    /// <summary>The type that stands for the attackers in views.</summary>
    TroopsUnitType aggressorMainUnitType { get; }

    /// <summary>One for each command, in order.</summary>
    IReadOnlyList<ProvinceCombatResult> aggressorsProvincesResults { get; }

    ProvinceCombatResult victimProvinceResult { get; }

    IReadOnlyList<KilledUnit> killedUnits { get; }

    /// <summary>Health that the defenders lost.</summary>
    float lostDefendersUnitsOS { get; }

    /// <summary>Moves of beaten defenders; null after a defence.</summary>
    IReadOnlyList<TroopsRelocationResult>? retreats { get; }

    /// <summary>Moves of landing troops that were beaten; null when there were none.</summary>
    IReadOnlyList<TroopsRelocationResult>? landingTroopsRetreat { get; }

    /// <summary>Zeros for a province that sent no patrol.</summary>
    PatrolAirDefenders GetPatrolUnitsFrom(int provinceId);
}
