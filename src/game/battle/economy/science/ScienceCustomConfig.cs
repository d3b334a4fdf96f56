namespace MapRoom.Economy;

/// <summary>The asset "configs/science_custom": what scenarios and countries change in the trees. The nearest entry alone counts; they are not joined.</summary>
public sealed record ScienceCustomConfig(
    ScenarioScienceCustomization[] scenariosCustomization,
    CountryScienceCustomization[] countriesCustomization);
