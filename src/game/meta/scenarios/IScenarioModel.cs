namespace MapRoom.Meta;

public delegate void UnlockRegionDelegate();
public delegate void OpenMissionSelectorDelegate(string scenarioId, bool gameCanBeStarted);
public delegate void DisableBuyButtonDelegate();

public interface IScenarioModel
{
    event UnlockRegionDelegate OnUnlockRegion;
    event OpenMissionSelectorDelegate OnOpenMissionSelector;
    event DisableBuyButtonDelegate OnDisableBuyButton;

    bool isFirstPage { get; }
    bool isLastPage { get; }

    IScenarioDetailedInfo GetScenarioInfo(string scenarioId);

    IReadOnlyList<IScenarioPanelInfo> GetScenariosPage(int page);

    IReadOnlyList<IScenarioPanelInfo> GetPreviousScenariosPage();

    IReadOnlyList<IScenarioPanelInfo> GetNextScenariosPage();

    void TryBuyScenario(string scenarioId);

    void TryOpenScenariosMissions(string scenarioId);
}
