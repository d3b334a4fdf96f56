namespace MapRoom.Commands;

public sealed class BattleCommandsQueue(
    IBattleCommandExecutionSetSelector commandsSelector,
    IBattleCommandsExecutor commandsExecutor,
    IBattle battle) : BaseObject, IBattleCommandsQueue
{
    private readonly List<IBattleCommand> _pendingCommands = [];

    public event BattleCommandAddedDelegate? OnCommandAdded;
    public event BattleCommandCancelledDelegate? OnCommandCancelled;
    public event BattleCommandPerformedDelegate? OnCommandPerformed;
    public event BattleCommandsAppliedDelegate? OnCommandsApplied;
    public event BattleCommandParticipantsChangedDelegate? OnCommandParticipantsChanged;

    public int commandsTotal => _pendingCommands.Count;

    public bool isApplying { get; private set; }

    public IBattleCommand GetCommandAt(int index) => _pendingCommands[index];

    public void AddCommand(IBattleCommand command)
    {
        _pendingCommands.Add(command);
        command.OnParticipantsChanged += CommandParticipantsChanged;
        Failsafe.Raise(OnCommandAdded, listener => listener(command));
    }

    public void ApplyCommands()
    {
        isApplying = true;
        try
        {
            CarryOutCommands();
        }
        finally
        {
            isApplying = false;
        }
        Failsafe.Raise(OnCommandsApplied, static listener => listener());
    }

    public void CancelCommandsFrom(int provinceId)
    {
        if (GetCommandFrom(provinceId) is { } command)
            CancelCommand(command);
    }

    public void CancelCommand(IBattleCommand command)
    {
        RemoveCommand(command);
        if (command.type == BattleCommandType.Attack)
            TryRemoveSupportCommandsTo(command.destinationProvinceId);
    }

    public int GetUnitsTotalMovingTo(int provinceId, TroopsBranch branch)
    {
        var total = 0;
        foreach (var command in _pendingCommands)
        {
            if (command.usedToRelocateParticipants && command.destinationProvinceId == provinceId && command.troopsBranch == branch)
                total += command.participants.Count;
        }
        return total;
    }

    public IBattleCommand? GetCommandFrom(int provinceId) =>
        _pendingCommands.Find(command => command.sourceProvinceId == provinceId);

    private void CarryOutCommands()
    {
        var validity = new PendingCommandsValidity(battle, this);
        CancelInvalidCommands(validity);
        while (commandsSelector.SelectCommandsForExecution(_pendingCommands) is { } commands)
        {
            foreach (var command in commands)
                Forget(command);
            var result = commandsExecutor.ExecuteCommands(commands);
            Failsafe.Raise(OnCommandPerformed, listener => listener(result));
            CancelInvalidCommands(validity);
        }
        while (_pendingCommands.Count > 0)
            CancelCommand(_pendingCommands[0]);
    }

    /// <summary>A surrender between two sets gives provinces away, which can invalidate the remaining commands.</summary>
    private void CancelInvalidCommands(PendingCommandsValidity validity)
    {
        while (_pendingCommands.Find(command => !validity.IsValid(command)) is { } command)
            CancelCommand(command);
    }

    private void RemoveCommand(IBattleCommand command)
    {
        Forget(command);
        command.ReleaseUnits();
        Failsafe.Raise(OnCommandCancelled, listener => listener(command));
    }

    private void TryRemoveSupportCommandsTo(int provinceId)
    {
        if (HasAttackOn(provinceId))
            return;
        for (var i = _pendingCommands.Count - 1; i >= 0; i--)
        {
            var command = _pendingCommands[i];
            if (command.type == BattleCommandType.Support && command.destinationProvinceId == provinceId)
                RemoveCommand(command);
        }
    }

    private bool HasAttackOn(int provinceId) => _pendingCommands.Exists(
        command => command.type == BattleCommandType.Attack && command.destinationProvinceId == provinceId);

    private void Forget(IBattleCommand command)
    {
        _pendingCommands.Remove(command);
        command.OnParticipantsChanged -= CommandParticipantsChanged;
    }

    private void CommandParticipantsChanged(IBattleCommand command) => OnCommandParticipantsChanged?.Invoke(command);
}
