namespace MapRoom.Commands;

public interface IBattleCommandExecutionSetSelector
{
    /// <summary>The commands that are executed together next; null when no rule selects any.</summary>
    IReadOnlyList<IBattleCommand>? SelectCommandsForExecution(IReadOnlyList<IBattleCommand> pendingCommands);
}
