namespace MapRoom.Hud;

/// <summary>
/// Either the end of the turn or, while moves are pending, their execution; above it what can be done with the selected move.
/// </summary>
public sealed class BattleTurnItem : BattleHudItem
{
    private Plate applyMovesButton = null!, cancelMovesButton = null!, endTurnButton = null!, updateTroopsButton = null!;
    private InputService _input = null!;
    private bool _userPlayerActive;
    private bool _isCovered;

    public event Action? OnCancelMoves;
    public event Action? OnApplyMoves;
    public event Action? OnEndTurn;
    public event Action? OnUpdateTroops;

    [Inject]
    public void Construct(InputService input) => _input = input;

    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
        _userPlayerActive = activePlayerController == PlayerControllerType.Manual;
        EnableButtons();
    }

    /// <summary>While a replay takes every click, the buttons must not look as if they could be pressed.</summary>
    public void Cover(bool isCovered)
    {
        _isCovered = isCovered;
        EnableButtons();
    }

    public void UpdateApplyMovesEventsButton(int pendingMovesTotal)
    {
        if (!_userPlayerActive)
            return;
        applyMovesButton.Visible = pendingMovesTotal > 0;
        endTurnButton.Visible = !applyMovesButton.Visible;
    }

    public void UpdateCancelMovesEventsButton(bool hasSelectedCommand, bool canUpdateTroops)
    {
        if (!_userPlayerActive)
            return;
        cancelMovesButton.Visible = hasSelectedCommand;
        updateTroopsButton.Visible = canUpdateTroops;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        applyMovesButton.Click += (_, _) => OnApplyMoves?.Invoke();
        cancelMovesButton.Click += (_, _) => CancelMoves();
        endTurnButton.Click += (_, _) => OnEndTurn?.Invoke();
        updateTroopsButton.Click += (_, _) => OnUpdateTroops?.Invoke();
    }

    /// <summary>The button vanishes, and a second click must not reach the map behind it.</summary>
    private void CancelMoves()
    {
        OnCancelMoves?.Invoke();
        _input.WaitUntilSeen(InputService.DoubleClickSeconds);
    }

    private void EnableButtons()
    {
        foreach (var button in new[] { applyMovesButton, cancelMovesButton, endTurnButton, updateTroopsButton })
            button.Enabled = _userPlayerActive && !_isCovered;
    }
}
