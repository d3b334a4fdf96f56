namespace MapRoom.Commands;

/// <summary>Runs what follows every executed set of commands, by priority.</summary>
public sealed class BattleCommandPerformedActionsExecutor : BaseObject
{
    private readonly IBattleCommandPerformedAction[] _actions;

    public BattleCommandPerformedActionsExecutor(IBattleCommandsQueue queue, IReadOnlyList<IBattleCommandPerformedAction> actions)
    {
        _actions = [.. actions.OrderBy(action => action.priority)];
        queue.OnCommandPerformed += BattleCommandPerformed;
    }

    private void BattleCommandPerformed(IBattleCommandsExecutionResult result)
    {
        foreach (var action in _actions)
            Failsafe.Run(action.GetType().Name, () => action.Perform(result));
    }
}
