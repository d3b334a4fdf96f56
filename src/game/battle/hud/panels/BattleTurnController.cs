using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Connects the move and end-turn buttons to their actions.</summary>
public sealed class BattleTurnController(
    IUserMovesEventsProvider movesEventsProvider,
    ISelectedProvince selectedProvince,
    IUserTurnEndProcessor userTurnEndProcessor,
    ISkipMoviesClipPanel skipPanel) : BattleHudItemOwner<BattleTurnItem>("prefab/ui/battle_hud_turn_item")
{
    protected override void Connect(BattleTurnItem item)
    {
        movesEventsProvider.OnPendingMovesAmountChanged += item.UpdateApplyMovesEventsButton;
        movesEventsProvider.OnSelectedMovesChanged += item.UpdateCancelMovesEventsButton;
        item.OnApplyMoves += movesEventsProvider.ApplyPendingMoves;
        item.OnCancelMoves += movesEventsProvider.CancelSelectedMove;
        item.OnUpdateTroops += movesEventsProvider.UpdateSelectedMoveTroops;
        item.OnEndTurn += EndTurn;
        skipPanel.OnVisibilityChanged += item.Cover;
        item.UpdateApplyMovesEventsButton(movesEventsProvider.pendingMovesTotal);
    }

    private void EndTurn()
    {
        selectedProvince.Clear();
        userTurnEndProcessor.FinishUserTurn();
    }
}
