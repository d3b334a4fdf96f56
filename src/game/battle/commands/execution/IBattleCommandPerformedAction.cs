namespace MapRoom.Commands;

/// <summary>Something that follows every executed set of commands.</summary>
public interface IBattleCommandPerformedAction
{
    /// <summary>Lower runs first.</summary>
    int priority { get; }

    void Perform(IBattleCommandsExecutionResult commandsResult);
}
