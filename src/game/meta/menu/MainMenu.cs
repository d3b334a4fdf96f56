/*
 * Loads the menu's window on activation and connects its events to the model and the play handler.
 * Other services may add items before the window exists; these wait in _viewItemTemplates and go
 * into the view in the order they came. Activation is reported as completed only after that.
 */
namespace MapRoom.Meta;

public sealed class MainMenu(IMainMenuModel model, IGuiWidgetLoader guiWidgetLoader, IPlayActionHandler playActionHandler)
    : GameRegimeAsyncActivationAction, IMainMenu, IDisposable
{
    private readonly List<MainHudItemToAdd> _viewItemTemplates = [];
    /// <summary>
    /// Null until the window is loaded, which is how AddItem knows whether to queue an item or add
    /// it at once.
    /// </summary>
    private IMainMenuView? _view;

    public event ButtonClickDelegate? OnClickPlayButton;
    public event ButtonClickDelegate? OnClickNotAvailableButton;

    public override void DoActivation(GameRegimeActivationActionCompleted? completedCallback) =>
        guiWidgetLoader.LoadWidget<IMainMenuView>("prefabs/ui/widget/main_menu", lockUserInput: false, view =>
        {
            // Set before the waiting items go in, so that an item added from one of their
            // callbacks goes straight to the view and does not change the list during the loop.
            _view = view;
            view.OnOpenSelectTaskWidget += OpenSelectTaskWidget;
            view.OnLeaveGame += model.LeaveGame;
            view.OnUnsupportedFeature += ShowUnsupportedFeaturePopup;
            foreach (var item in _viewItemTemplates)
                AddItem(view, item);
            _viewItemTemplates.Clear();
            completedCallback?.Invoke();
        });

    public void AddItem(Template itemTemplate, int siblingIndex, MainItemAddedToViewDelegate? addedCallback)
    {
        var item = new MainHudItemToAdd(itemTemplate, siblingIndex, addedCallback);
        if (_view == null)
            _viewItemTemplates.Add(item);
        else
            AddItem(_view, item);
    }

    /// <summary>
    /// Needs the loaded view, so it may be called only after activation has completed.
    /// </summary>
    public void Show() => _view!.Show();

    public void Dispose() => _view?.Dispose();

    private static void AddItem(IMainMenuView view, MainHudItemToAdd item)
    {
        var added = view.AddItem(item.itemTemplate, item.siblingIndex);
        item.addedCallback?.Invoke(added);
    }

    private void OpenSelectTaskWidget()
    {
        // Listeners hear of the click before the play action runs, as that may leave the menus.
        OnClickPlayButton?.Invoke();
        playActionHandler.ProcessPlayAction();
    }

    private void ShowUnsupportedFeaturePopup()
    {
        OnClickNotAvailableButton?.Invoke();
        model.ShowUnsupportedFeaturePopup();
    }
}
