namespace MapRoom.Economy;

/// <summary>The asset "configs/science_custom": what scenarios and countries change in the trees.</summary>
public sealed record ScienceCustomConfig(
    ScenarioScienceCustomization[] scenariosCustomization,
    CountryScienceCustomization[] countriesCustomization)
{
    /// <summary>The nearest entry alone counts; entries are not joined.</summary>
    public ScienceTreeCustomization[] GetTreesCustomization(string scenarioId, int countryId)
    {
        var scenario = Array.Find(scenariosCustomization, scenario => scenario.scenarioId == scenarioId);
        var own = Array.Find(scenario?.countriesCustomization ?? [], row => row.countryId == countryId)
            ?? Array.Find(countriesCustomization, row => row.countryId == countryId);
        return own?.treesCustomization ?? scenario?.treesCustomization ?? [];
    }
}
