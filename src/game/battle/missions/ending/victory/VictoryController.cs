using MapRoom.Hud;

namespace MapRoom.Missions;

public sealed class VictoryController : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IVictoryController, IDisposable
{
    private readonly IVictoryModel _model;
    private readonly LazyWindow<IVictoryView> _window;
    private VictoryWidgetClosedDelegate? _widgetClosedCallback;
    private IVictoryButton? _victoryButton;

    public VictoryController(IGuiWidgetLoader guiWidgetLoader, IVictoryModel model)
    {
        _model = model;
        _window = new LazyWindow<IVictoryView>(guiWidgetLoader, "prefab/ui/widget/victory", Connect);
    }

    public event VictoryWidgetShownDelegate? OnShown;

    public bool isMissionFinished => _victoryButton is { isShown: true };

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud battleHud)
    {
        var buttonTemplate = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_victory_item");
        yield return buttonTemplate;
        battleHud.AddItem(buttonTemplate.Demand(), KeepVictoryButton);
    }

    public void Show(bool gameCanBeContinued, VictoryWidgetClosedDelegate? closedCallback)
    {
        _widgetClosedCallback = closedCallback;
        ShowVictoryButton();
        OpenWindow(gameCanBeContinued, otherwise: () => GoOnWithoutWindow(gameCanBeContinued));
    }

    public void ShowVictoryButton()
    {
        if (_victoryButton is { isShown: false })
            _victoryButton.Show();
    }

    public void Dispose()
    {
        _window.Dispose();
    }

    private void KeepVictoryButton(BattleHudItem item)
    {
        if (item is not VictoryButton button)
            return;
        _victoryButton = button;
        button.OnShowVictoryWidget += () => OpenWindow(gameCanBeContinued: true);
        button.Hide();
    }

    /// <summary>A defeat may have closed the battle since the caller looked.</summary>
    private void OpenWindow(bool gameCanBeContinued, Action? otherwise = null) => _window.Use(view =>
    {
        var closedReasonId = _model.closedReasonId;
        view.Show(new VictoryRewardInfo(
            _model.victoryIPReward, _model.victoryExpReward, gameCanBeContinued && closedReasonId == null, closedReasonId));
        OnShown?.Invoke();
    }, otherwise);

    /// <summary>A replay that waits for the player's choice goes on if the battle can; in any other case he is let out.</summary>
    private void GoOnWithoutWindow(bool gameCanBeContinued)
    {
        if (_widgetClosedCallback != null && gameCanBeContinued && _model.closedReasonId == null)
            ContinueBattle();
        else
            _model.LeaveBattle();
    }

    private void Connect(IVictoryView view)
    {
        view.OnGameLeft += _model.LeaveBattle;
        view.OnContinue += ContinueBattle;
    }

    private void ContinueBattle()
    {
        var callback = _widgetClosedCallback;
        _widgetClosedCallback = null;
        callback?.Invoke();
    }
}
