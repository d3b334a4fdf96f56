namespace MapRoom.Meta;

public sealed class ScenarioModel(IGuiEngine guiEngine, IPurchaser purchaser, IMissionsRepository missionsRepository)
    : BaseObject, IScenarioModel
{
    private const int ScenariosOnPage = 3;
    private int _currentPage;

    public event UnlockRegionDelegate? OnUnlockRegion;
    public event OpenMissionSelectorDelegate? OnOpenMissionSelector;
    public event DisableBuyButtonDelegate? OnDisableBuyButton;

    public bool isFirstPage => _currentPage == 0;
    public bool isLastPage => missionsRepository.GetScenarioAt((_currentPage + 1) * ScenariosOnPage) == null;

    public IScenarioDetailedInfo GetScenarioInfo(string scenarioId)
    {
        var scenario = missionsRepository.GetScenario(scenarioId);
        return new ScenarioDetailedInfo(scenarioId, scenario.descLoc, scenario.price, StateOf(scenario));
    }

    public IReadOnlyList<IScenarioPanelInfo> GetScenariosPage(int page)
    {
        _currentPage = page;
        var scenarios = Enumerable.Range(page * ScenariosOnPage, ScenariosOnPage).Select(missionsRepository.GetScenarioAt)
            .OfType<IScenarioInfo>();
        return [.. scenarios.Select(ToPanelInfo)];
    }

    public IReadOnlyList<IScenarioPanelInfo> GetPreviousScenariosPage() => GetScenariosPage(_currentPage - 1);

    public IReadOnlyList<IScenarioPanelInfo> GetNextScenariosPage() => GetScenariosPage(_currentPage + 1);

    public void TryBuyScenario(string scenarioId)
    {
        var scenario = missionsRepository.GetScenario(scenarioId);
        var price = scenario.price.ToText();
        if (missionsRepository.IsMapOfScenarioUnlocked(scenarioId))
            guiEngine.ShowQuestionDialog("map/ID_UNLOCK_SCENARIO_QUESTION", localizeQuestion: true, accepted => Buy(scenario, accepted),
                scenario.scenarioNameLoc, price);
        else
            guiEngine.ShowQuestionDialog("map/ID_UNLOCK_SCENARIO_REGION_QUESTION", localizeQuestion: true, GoToRegion,
                $"map/ID_{scenario.mapName.ToUpperInvariant()}_MAP", price);
    }

    public void TryOpenScenariosMissions(string scenarioId)
    {
        var scenario = missionsRepository.GetScenario(scenarioId);
        if (scenario.isAvailable)
            OnOpenMissionSelector?.Invoke(scenarioId, gameCanBeStarted: false);
        else
            guiEngine.ShowMessageDialog("map/ID_UNAVAILABLE_SCENARIO", localizeMessage: true, closedCallback: null,
                scenario.scenarioNameLoc);
    }

    private ScenarioPanelInfo ToPanelInfo(IScenarioInfo scenario) =>
        new(scenario.scenarioId, scenario.scenarioNameLoc, scenario.icon, isLocked: StateOf(scenario) != ScenarioState.Unlocked);

    private ScenarioState StateOf(IScenarioInfo scenario)
    {
        if (!scenario.isAvailable)
            return ScenarioState.Locked;
        return missionsRepository.IsScenarioUnlocked(scenario.scenarioId) ? ScenarioState.Unlocked : ScenarioState.CanBuy;
    }

    private void Buy(IScenarioInfo scenario, bool accepted)
    {
        if (!accepted || !purchaser.TryBuyWithCredits(scenario.price))
            return;
        missionsRepository.UnlockScenario(scenario.scenarioId);
        OnDisableBuyButton?.Invoke();
    }

    private void GoToRegion(bool accepted)
    {
        if (accepted)
            OnUnlockRegion?.Invoke();
    }
}
