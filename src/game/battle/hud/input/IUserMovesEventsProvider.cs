namespace MapRoom.Hud;

public delegate void PendingMovesAmountChangedDelegate(int pendingMovesTotal);
public delegate void SelectedMovesChangedDelegate(bool hasSelectedMove, bool canUpdateMoveParticipants);

/// <summary>The user's moves that wait to be applied.</summary>
public interface IUserMovesEventsProvider
{
    event PendingMovesAmountChangedDelegate OnPendingMovesAmountChanged;
    event SelectedMovesChangedDelegate OnSelectedMovesChanged;

    int pendingMovesTotal { get; }

    void ApplyPendingMoves();

    void CancelSelectedMove();

    /// <summary>Lets the user pick other units for the move from the selected province.</summary>
    void UpdateSelectedMoveTroops();
}
