namespace MapRoom.Commands;

public sealed class TroopsActionSelector : BaseObject, ITroopsActionSelector, IDisposable
{
    private readonly IProvincesRepository _provincesRepository;
    private readonly LazyWindow<ITroopsActionSelectorView> _window;
    private TroopsActionSelectedDelegate? _actionSelectedCallback;

    public TroopsActionSelector(IGuiWidgetLoader guiWidgetLoader, IProvincesRepository provincesRepository)
    {
        _provincesRepository = provincesRepository;
        _window = new(guiWidgetLoader, "prefab/ui/widget/troops_actions_selector", view => view.OnActionSelected += ActionSelected);
    }

    public void Show(BattleCommandType[] types, int troopsProvinceId, TroopsActionSelectedDelegate selectedCallback) => _window.Use(view =>
    {
        _actionSelectedCallback = selectedCallback;
        view.FillWith(types, _provincesRepository.GetProvinceBy(troopsProvinceId).center);
        view.Show();
    });

    public void Dispose() => _window.Dispose();

    private void ActionSelected(BattleCommandType action)
    {
        var callback = _actionSelectedCallback;
        _actionSelectedCallback = null;
        callback?.Invoke(action);
    }
}
