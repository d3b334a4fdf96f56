namespace MapRoom.Meta;

public interface IScenarioSelectorOutput
{
    event Action OnOtherWidgetShown;

    void GoToCountriesUnlocker();

    void GoToMissionSelector(string scenarioId, bool gameCanBeStarted);
}
