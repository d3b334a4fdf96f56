/*
 * Tells the listeners how many moves are pending and whether the selected province has one, and
 * lets them apply, cancel or change moves. CheckPlayer attaches the handlers to the selection and
 * the queue when a manually controlled player's turn begins and detaches them when it ends. The
 * selected move is not stored but looked up in the queue by the selected province's id, so it
 * follows both.
 */
using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Drives the buttons for pending moves. Active only during the user's turn.</summary>
public sealed class UserMovesEventsProvider : GameRegimeSyncActivationAction, IUserMovesEventsProvider
{
    private readonly IBattle _battle;
    private readonly ISelectedProvince _selectedProvince;
    private readonly IBattleCommandsQueue _battleCommandsQueue;
    private readonly ITroopsSelector _troopsSelector;
    private bool _isListening;

    public UserMovesEventsProvider(
        IBattle battle, ISelectedProvince selectedProvince, IBattleCommandsQueue battleCommandsQueue, ITroopsSelector troopsSelector)
    {
        (_battle, _selectedProvince, _battleCommandsQueue, _troopsSelector) =
            (battle, selectedProvince, battleCommandsQueue, troopsSelector);
        battle.OnCurrentPlayerChanged += CheckPlayer;
        // The event reports only later changes, so the player who is current now is checked by
        // hand.
        CheckPlayer();
    }

    public event PendingMovesAmountChangedDelegate? OnPendingMovesAmountChanged;
    public event SelectedMovesChangedDelegate? OnSelectedMovesChanged;

    public int pendingMovesTotal => _battleCommandsQueue.commandsTotal;

    private IBattleCommand? selectedMove => _selectedProvince.id < 0 ? null : _battleCommandsQueue.GetCommandFrom(_selectedProvince.id);

    public void ApplyPendingMoves()
    {
        _selectedProvince.Clear();
        _battleCommandsQueue.ApplyCommands();
        // The handlers cover only added and cancelled commands, so the amount left after applying
        // is reported here.
        ReportPendingMoves();
        OnSelectedMovesChanged?.Invoke(hasSelectedMove: false, canUpdateMoveParticipants: false);
    }

    public void CancelSelectedMove()
    {
        if (_selectedProvince.id < 0)
            return;
        // The province stays selected; when the queue raises OnCommandCancelled, SelectedProvince
        // shows its destinations again.
        _battleCommandsQueue.CancelCommandsFrom(_selectedProvince.id);
        OnSelectedMovesChanged?.Invoke(hasSelectedMove: false, canUpdateMoveParticipants: false);
    }

    public void UpdateSelectedMoveTroops()
    {
        if (selectedMove is not { } command)
            return;
        // The callback keeps the command found now, so the new participants go to that move even
        // if another province is selected by then. Closing the selector without a choice changes
        // nothing.
        _troopsSelector.Show(command.type, command.GetPossibleParticipants(), GetFreeDestinationPlaces(command), (selected, units) =>
        {
            if (!selected)
                return;
            command.ReplaceParticipantsBy(units);
            _selectedProvince.Clear();
        });
    }

    /// <summary>A restored battle brings its pending moves with it.</summary>
    protected override void DoSyncActivation() => ReportPendingMoves();

    /// <summary>
    /// Units that fight from where they stand need no place; those that move share the room with all others on their way.
    /// </summary>
    private int GetFreeDestinationPlaces(IBattleCommand command)
    {
        // Gives the room for the whole new choice, not for extra units. The command's own
        // participants are added back because it is itself in the queue, whose total counts them.
        // If a division held 10, with 3 units at the destination, 2 participants and 6 units on
        // their way, a relocation would get 10 - 3 + 2 - 6 = 3 places.
        var places = PlayerArmy.MAX_UNITS_IN_DIVISION;
        if (command.type == BattleCommandType.Relocate)
            places -= command.GetUnitsTotalAtDestination();
        if (command.usedToRelocateParticipants)
            places += command.participants.Count
                - _battleCommandsQueue.GetUnitsTotalMovingTo(command.destinationProvinceId, command.troopsBranch);
        return places;
    }

    private void CheckPlayer()
    {
        var isUserTurn = _battle.currentPlayer.controllerType == PlayerControllerType.Manual;
        // When one manual player follows another, the handlers are attached already; attaching
        // them again would report each change twice.
        if (isUserTurn == _isListening)
            return;
        _isListening = isUserTurn;
        if (isUserTurn)
            StartListening();
        else
            StopListening();
    }

    private void StartListening()
    {
        _selectedProvince.OnStateChanged += ReportSelectedMove;
        _selectedProvince.OnSelectionCancelled += SelectionCancelled;
        _battleCommandsQueue.OnCommandAdded += CommandsChanged;
        _battleCommandsQueue.OnCommandCancelled += CommandsChanged;
    }

    private void StopListening()
    {
        _selectedProvince.OnStateChanged -= ReportSelectedMove;
        _selectedProvince.OnSelectionCancelled -= SelectionCancelled;
        _battleCommandsQueue.OnCommandAdded -= CommandsChanged;
        _battleCommandsQueue.OnCommandCancelled -= CommandsChanged;
    }

    private void CommandsChanged(IBattleCommand command) => ReportPendingMoves();

    private void ReportPendingMoves() =>
        Failsafe.Raise(OnPendingMovesAmountChanged, listener => listener(pendingMovesTotal));

    /// <summary>
    /// Without a selected move both values are false, since CanChangeParticipants is asked only of
    /// an existing command.
    /// </summary>
    private void ReportSelectedMove() =>
        OnSelectedMovesChanged?.Invoke(selectedMove != null, selectedMove?.CanChangeParticipants() ?? false);

    /// <summary>
    /// Needed besides ReportSelectedMove, because SelectedProvince.Clear raises
    /// OnSelectionCancelled but not OnStateChanged.
    /// </summary>
    private void SelectionCancelled(int provinceId) =>
        OnSelectedMovesChanged?.Invoke(hasSelectedMove: false, canUpdateMoveParticipants: false);
}
