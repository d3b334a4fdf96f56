namespace MapRoom.Hud;

public delegate void PendingMovesAmountChangedDelegate(int pendingMovesTotal);
public delegate void SelectedMovesChangedDelegate(bool hasSelectedMove, bool canUpdateMoveParticipants);

/// <summary>The user's moves that wait to be applied.</summary>
public interface IUserMovesEventsProvider
{
    event PendingMovesAmountChangedDelegate OnPendingMovesAmountChanged;
    event SelectedMovesChangedDelegate OnSelectedMovesChanged;

    int pendingMovesTotal { get; }

    /// <summary>How many units the selected order moves, and how many it could. Both are 0 if it moves nobody.</summary>
    (int moving, int possible) selectedMoveUnits { get; }

    void ApplyPendingMoves();

    void CancelSelectedMove();

    /// <summary>Lets the user pick other units for the move from the selected province.</summary>
    void UpdateSelectedMoveTroops();
}
