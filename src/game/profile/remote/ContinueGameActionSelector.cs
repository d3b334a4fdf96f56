namespace MapRoom.Profile;

public sealed class ContinueGameActionSelector(IGuiWidgetLoader widgetLoader) : BaseObject, IContinueGameActionSelector
{
    private const string Address = "prefabs/ui/widget/continue_game_action_selector";
    private IContinueGameActionSelectorView? _view;

    public void Show(ContinueGameActionSelectedDelegate selectedCallback) =>
        widgetLoader.LoadWidget<IContinueGameActionSelectorView>(Address, lockUserInput: false, view =>
        {
            _view = view;
            view.OnStartNewGame += selectedCallback.Invoke;
            view.Show();
        });

    public void Hide()
    {
        _view?.Destroy();
        _view = null;
    }
}
