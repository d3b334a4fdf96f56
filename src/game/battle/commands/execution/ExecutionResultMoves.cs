namespace MapRoom.Commands;

public static class ExecutionResultMoves
{
    /// <summary>The advances first, then the retreats: any of them may have taken a province.</summary>
    public static IEnumerable<TroopsRelocationResult> GetAllRelocations(this IBattleCommandsExecutionResult result) =>
        (result.relocations ?? []).Concat(result.combat?.retreats ?? []).Concat(result.combat?.landingTroopsRetreat ?? []);
}
