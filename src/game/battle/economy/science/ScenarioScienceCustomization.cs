/*
 * Holds one scenario's changes to the trees, general and by country.
 */
namespace MapRoom.Economy;

public sealed record ScenarioScienceCustomization(
    string scenarioId,
    ScienceTreeCustomization[] treesCustomization,
    CountryScienceCustomization[] countriesCustomization);
