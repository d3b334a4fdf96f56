namespace MapRoom.Meta;

public sealed class StartBonusesChooser : BaseObject, IStartBonusesChooser, IDisposable
{
    private readonly IStartBonusesModel _model;
    private readonly IMetaResourcesProvider _resources;
    private readonly LazyWindow<IStartBonusesView> _window;
    private int _currentPage;

    public StartBonusesChooser(IGuiWidgetLoader guiWidgetLoader, IStartBonusesModel model, IMetaResourcesProvider resources)
    {
        (_model, _resources) = (model, resources);
        _window = new LazyWindow<IStartBonusesView>(guiWidgetLoader, "prefabs/ui/widget/start_bonuses", Connect);
    }

    public event PlaySoundsDelegate? OnStartButtonClick;
    public event PlaySoundsDelegate? OnChangePageButtonClick;
    public event PlaySoundsDelegate? OnBonusClick;

    /// <summary>An earlier choice may be on a page that the player does not see, and he would pay for it.</summary>
    public void Show() => _window.Use(view =>
    {
        _model.DeselectBonus();
        ShowPage(view, _model.lastAvailablePage);
        view.Show(_model.userLevel);
    }, otherwise: _resources.CancelPendingInfluencePointsExpenses);

    public void Dispose() => _window.Dispose();

    private void Connect(IStartBonusesView view)
    {
        view.OnPreviousButtonClick += () => ChangePage(view, step: -1);
        view.OnNextButtonClick += () => ChangePage(view, step: 1);
        view.OnStartBonusClick += SelectBonus;
        view.OnStartButtonClick += StartMission;
        view.OnClosed += GiveBackMissionPrice;
    }

    private void ChangePage(IStartBonusesView view, int step)
    {
        OnChangePageButtonClick?.Invoke();
        ShowPage(view, _currentPage + step);
    }

    private void ShowPage(IStartBonusesView view, int page)
    {
        _currentPage = page;
        view.FillWith(_model.GetBonusesInfo(page));
        view.ShowPreviousButton(page > 0);
        view.ShowNextButton(page < _model.lastAvailablePage);
    }

    private void SelectBonus(int index, bool isSelected)
    {
        OnBonusClick?.Invoke();
        if (isSelected)
            _model.SelectBonus(_currentPage, index);
        else
            _model.DeselectBonus();
    }

    private void StartMission()
    {
        OnStartButtonClick?.Invoke();
        _model.TryApplySelectedBonus();
    }

    /// <summary>The window closes only when the player turns back: a started battle ends it without closing.</summary>
    private void GiveBackMissionPrice(IGuiWidget window) => _resources.CancelPendingInfluencePointsExpenses();
}
