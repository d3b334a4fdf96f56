namespace MapRoom.Commands;

public delegate void BattleCommandAddedDelegate(IBattleCommand command);
public delegate void BattleCommandCancelledDelegate(IBattleCommand command);
public delegate void BattleCommandPerformedDelegate(IBattleCommandsExecutionResult result);
public delegate void BattleCommandsAppliedDelegate();

/// <summary>The pending orders of the acting player.</summary>
public interface IBattleCommandsQueue
{
    event BattleCommandAddedDelegate OnCommandAdded;

    /// <summary>Raised after the command has left the queue and its units are free.</summary>
    event BattleCommandCancelledDelegate OnCommandCancelled;

    /// <summary>Raised once for each executed set of commands.</summary>
    event BattleCommandPerformedDelegate OnCommandPerformed;

    event BattleCommandsAppliedDelegate OnCommandsApplied;

    event BattleCommandParticipantsChangedDelegate OnCommandParticipantsChanged;

    int commandsTotal { get; }

    /// <summary>While orders are carried out, a province or a country may have fallen in a fight that is not reported yet.</summary>
    bool isApplying { get; }

    IBattleCommand GetCommandAt(int index);

    void AddCommand(IBattleCommand command);

    void ApplyCommands();

    /// <summary>Cancels the first command from the province, and the supports that lose their attack by it.</summary>
    void CancelCommandsFrom(int provinceId);

    /// <summary>The same for one given command; all landings share their source.</summary>
    void CancelCommand(IBattleCommand command);

    int GetUnitsTotalMovingTo(int provinceId, TroopsBranch branch);

    IBattleCommand? GetCommandFrom(int provinceId);
}
