namespace MapRoom.Meta;

public delegate void ScenarioButtonClickDelegate();

public interface IScenarioSelector
{
    event ScenarioButtonClickDelegate OnScenarioClicked;
    event ScenarioButtonClickDelegate OnChangePage;
    event ScenarioButtonClickDelegate OnOpenScenario;
    event ScenarioButtonClickDelegate OnStartScenario;
    event ScenarioButtonClickDelegate OnBuyScenario;

    void Show();
}
