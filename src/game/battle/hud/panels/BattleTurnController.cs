namespace MapRoom.Hud;

/// <summary>Joins the buttons for moves and for the end of the turn with what they do.</summary>
public sealed class BattleTurnController(
    IUserMovesEventsProvider movesEventsProvider,
    ISelectedProvince selectedProvince,
    IUserTurnEndProcessor userTurnEndProcessor) : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IDisposable
{
    private IAssetEntity<Template>? _template;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_turn_item");
        yield return _template;
        hud.AddItem(_template.obj!, Connect);
    }

    public void Dispose() => _template?.Release();

    private void Connect(BattleHudItem added)
    {
        if (added is not BattleTurnItem item)
            return;
        movesEventsProvider.OnPendingMovesAmountChanged += item.UpdateApplyMovesEventsButton;
        movesEventsProvider.OnSelectedMovesChanged += item.UpdateCancelMovesEventsButton;
        item.OnApplyMoves += movesEventsProvider.ApplyPendingMoves;
        item.OnCancelMoves += movesEventsProvider.CancelSelectedMove;
        item.OnUpdateTroops += movesEventsProvider.UpdateSelectedMoveTroops;
        item.OnEndTurn += EndTurn;
        item.UpdateApplyMovesEventsButton(movesEventsProvider.pendingMovesTotal);
    }

    private void EndTurn()
    {
        selectedProvince.Clear();
        userTurnEndProcessor.FinishUserTurn();
    }
}
