namespace MapRoom.Events;

public sealed record ScenarioCountryEventsChains(string scenarioId, int countryId, EventInChainParameters[] events);
