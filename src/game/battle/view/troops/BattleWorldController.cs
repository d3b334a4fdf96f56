/*
 * Passes the model's troops events straight to the view and fills the view in full on activation.
 * A refresh of the battle fills the troops again, this time with their animations, but leaves the
 * signs alone.
 */
namespace MapRoom.BattleView;

/// <summary>Fills the troops layer from the battle and keeps both together.</summary>
public sealed class BattleWorldController : GameRegimeSyncActivationAction
{
    private readonly IBattleWorldModel _model;
    private readonly IBattleWorldView _view;

    public BattleWorldController(IBattleWorldModel model, IBattleWorldView view, IBattle battle)
    {
        _model = model;
        _view = view;
        battle.OnRefreshBattleView += RefreshBattleView;
        // Events may arrive before activation: the view ignores them for provinces without an
        // item.
        model.OnProvinceTroopsDragged += view.UpdateTroopsPositionAt;
        model.OnProvinceTroopsDragFinished += view.ResetTroopsPositionAt;
        model.OnProvinceTroopsInfoChanged += view.UpdateTroopsInfoAt;
    }

    protected override void DoSyncActivation()
    {
        _view.FillProvincesInfo(_model.GetProvincesInfo(), showUnitsCurrentStateAnimation: false);
        _view.FillProvincesProperties(_model.GetProvincesProperties());
    }

    private void RefreshBattleView() => _view.FillProvincesInfo(_model.GetProvincesInfo(), showUnitsCurrentStateAnimation: true);
}
