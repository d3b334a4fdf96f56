/*
 * Lets items be added to the battle HUD before its view exists. AddItem stores them with their
 * callbacks until DoActivation has loaded the view and Fill has added them in the same order;
 * later items go straight to the view. Show and Hide have no effect before that.
 */
namespace MapRoom.Hud;

/// <summary>Collects the items while the battle loads and adds them to the window once it has loaded.</summary>
public sealed class BattleHud(IBattleHudModel model, IGuiWidgetLoader guiWidgetLoader)
    : GameRegimeAsyncActivationAction, IBattleHud, IDisposable
{
    private readonly List<(Template template, BattleHudItemAddedToHudDelegate? addedCallback)> _pendingItems = [];
    private IBattleHudView? _view;

    public void AddItem(Template template, BattleHudItemAddedToHudDelegate? addedCallback)
    {
        if (_view == null)
        {
            _pendingItems.Add((template, addedCallback));
            return;
        }
        var item = _view.AddItem(template);
        addedCallback?.Invoke(item);
    }

    public void Show() => _view?.Show();

    public void Hide() => _view?.Hide();

    public override void DoActivation(GameRegimeActivationActionCompleted? completedCallback) =>
        guiWidgetLoader.LoadWidget<IBattleHudView>("prefab/ui/widget/battle_hud", lockUserInput: false, view =>
        {
            // Comes first, so that the items are in place when completion is reported and the view
            // is shown.
            Fill(view);
            completedCallback?.Invoke();
            view.Show();
        });

    public void Dispose() => _view?.Dispose();

    private void Fill(IBattleHudView view)
    {
        _view = view;
        model.OnActivePlayerChanged += () => view.ActivateFor(model.activePlayerControllerType);
        foreach (var (template, addedCallback) in _pendingItems)
        {
            var item = view.AddItem(template);
            // The model's event reports only later changes, so each waiting item is set for the
            // current player here, before its callback gets it.
            item.ActivateFor(model.activePlayerControllerType);
            addedCallback?.Invoke(item);
        }
        _pendingItems.Clear();
    }
}
