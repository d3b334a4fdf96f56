namespace MapRoom.Meta;

public delegate void ChangePageOfScenariosDelegate();
public delegate void ScenarioChooseDelegate(string scenarioId);

public interface IScenarioWidget
{
    event ScenarioChooseDelegate OnPanelClicked;
    event ChangePageOfScenariosDelegate OnPrevious;
    event ChangePageOfScenariosDelegate OnNext;
    event ScenarioChooseDelegate OnOpenScenario;
    event ScenarioChooseDelegate OnStartScenario;
    event ScenarioChooseDelegate OnBuyScenario;

    void FillWith(IReadOnlyList<IScenarioPanelInfo> scenarios);

    void SelectScenario(IScenarioDetailedInfo scenario);

    void SetPreviousArrow(bool isActive);

    void SetNextArrow(bool isActive);

    void DisableBuyButton();

    void Show();

    void Hide();
}
