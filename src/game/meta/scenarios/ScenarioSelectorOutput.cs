namespace MapRoom.Meta;

public sealed class ScenarioSelectorOutput(IMissionSelector missionSelector, ICountriesUnlocker countriesUnlocker)
    : BaseObject, IScenarioSelectorOutput
{
    public event Action? OnOtherWidgetShown;

    public void GoToCountriesUnlocker() => countriesUnlocker.Show(() => OnOtherWidgetShown?.Invoke());

    public void GoToMissionSelector(string scenarioId, bool gameCanBeStarted) => missionSelector.Show(scenarioId, gameCanBeStarted);
}
