namespace MapRoom.Commands;

public interface IBattleCommandsExecutor
{
    /// <summary>Fights and moves one set of commands that share their destination.</summary>
    IBattleCommandsExecutionResult ExecuteCommands(IReadOnlyList<IBattleCommand> commands);
}
