namespace MapRoom.Meta;

public sealed class ScenarioSelector : BaseObject, IScenarioSelector, IDisposable
{
    private readonly IScenarioModel _model;
    private readonly IScenarioSelectorOutput _output;
    private readonly LazyWindow<IScenarioWidget> _window;

    public ScenarioSelector(IGuiWidgetLoader guiWidgetLoader, IScenarioModel model, IScenarioSelectorOutput output)
    {
        (_model, _output) = (model, output);
        _window = new LazyWindow<IScenarioWidget>(guiWidgetLoader, "prefabs/ui/widget/scenario", Connect);
    }

    public event ScenarioButtonClickDelegate? OnScenarioClicked;
    public event ScenarioButtonClickDelegate? OnChangePage;
    public event ScenarioButtonClickDelegate? OnOpenScenario;
    public event ScenarioButtonClickDelegate? OnStartScenario;
    public event ScenarioButtonClickDelegate? OnBuyScenario;

    public void Show() => _window.Use(view =>
    {
        ShowPage(view, _model.GetScenariosPage(0));
        view.Show();
    });

    public void Dispose() => _window.Dispose();

    private void Connect(IScenarioWidget view)
    {
        view.OnNext += () =>
        {
            OnChangePage?.Invoke();
            ShowPage(view, _model.GetNextScenariosPage());
        };
        view.OnPrevious += () =>
        {
            OnChangePage?.Invoke();
            ShowPage(view, _model.GetPreviousScenariosPage());
        };
        ConnectScenarios(view);
        _model.OnDisableBuyButton += view.DisableBuyButton;
        _model.OnUnlockRegion += _output.GoToCountriesUnlocker;
        _model.OnOpenMissionSelector += _output.GoToMissionSelector;
        _output.OnOtherWidgetShown += view.Hide;
    }

    private void ConnectScenarios(IScenarioWidget view)
    {
        view.OnPanelClicked += scenarioId =>
        {
            OnScenarioClicked?.Invoke();
            view.SelectScenario(_model.GetScenarioInfo(scenarioId));
        };
        view.OnBuyScenario += scenarioId =>
        {
            OnBuyScenario?.Invoke();
            _model.TryBuyScenario(scenarioId);
        };
        view.OnOpenScenario += scenarioId =>
        {
            OnOpenScenario?.Invoke();
            _model.TryOpenScenariosMissions(scenarioId);
        };
        view.OnStartScenario += scenarioId =>
        {
            OnStartScenario?.Invoke();
            _output.GoToMissionSelector(scenarioId, gameCanBeStarted: true);
        };
    }

    private void ShowPage(IScenarioWidget view, IReadOnlyList<IScenarioPanelInfo> scenarios)
    {
        view.FillWith(scenarios);
        view.SelectScenario(_model.GetScenarioInfo(scenarios[0].scenarioId));
        view.SetPreviousArrow(!_model.isFirstPage);
        view.SetNextArrow(!_model.isLastPage);
    }
}
