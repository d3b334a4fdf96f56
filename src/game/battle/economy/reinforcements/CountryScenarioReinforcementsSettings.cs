namespace MapRoom.Economy;

/// <summary>A country's offers in one scenario, whose id is written in lower case.</summary>
public sealed record CountryScenarioReinforcementsSettings(string scenarioId, int countryId, string[] availableReinforcements);
