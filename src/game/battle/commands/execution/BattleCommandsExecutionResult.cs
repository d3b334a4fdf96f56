namespace MapRoom.Commands;

internal sealed record BattleCommandsExecutionResult(
    IReadOnlyList<int> commandsSourceProvinces,
    int commandDestinationProvince,
    IBetweenTroopsCombatResult? combat,
    TroopsBranch usedTroopsBranch,
    IReadOnlyList<TroopsRelocationResult>? relocations) : IBattleCommandsExecutionResult;
